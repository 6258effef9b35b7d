import { View } from 'react-native';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { Captioned } from './Captioned';
import { isGiven } from './figures';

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
export const FigureRow = ({ figures, captionProps }: FigureRowProps) => (
  <View style={{ flexDirection: 'row', gap: 8 }}>
    {inOrder(figures, ({ caption, value, look }, i) => {
      if (!caption || !isGiven(value)) return null;
      const isLast = i > 0 && i === figures.length - 1;
      return (
        <View style={{ flexGrow: 1 }}>
          <Captioned caption={caption} captionProps={captionProps} align={isLast ? 'flex-end' : undefined}>
            <Text variant="value4" weight={700} {...look}>
              {value}
            </Text>
          </Captioned>
        </View>
      );
    })}
  </View>
);
