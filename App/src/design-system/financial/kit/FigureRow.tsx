import { Text, type TextRecord } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { Captioned } from './Captioned';
import { isGiven } from './figures';
import { SideBySide } from './SideBySide';

export interface CaptionedFigure {
  caption?: string;
  value?: string | number;
  look?: TextRecord;
}

interface FigureRowProps {
  /** Those without a caption or a value are left out. */
  figures: readonly CaptionedFigure[];
  captionProps?: TextRecord;
}

/** Figures side by side, the last one at the right edge. Each is a text that is ready to be shown. */
export const FigureRow = ({ figures, captionProps }: FigureRowProps) => {
  const shown = figures.filter(({ caption, value }) => caption && isGiven(value));
  return (
    <SideBySide>
      {inOrder(shown, ({ caption, value = '', look }, i) => (
        <Captioned
          caption={caption}
          captionProps={captionProps}
          align={i > 0 && i === shown.length - 1 ? 'flex-end' : undefined}
        >
          <Text variant="value4" weight={700} {...look}>
            {value}
          </Text>
        </Captioned>
      ))}
    </SideBySide>
  );
};
