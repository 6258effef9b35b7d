/*
 * Places two figures side by side, the left one aligned to the start and the right one to the end.
 * Both are built by the same local function and share one title variant, so when long titles call
 * for a smaller size both shrink together. While loading, the texts are given shimmer sizes in
 * place of relying on their content.
 */
import { View } from 'react-native';
import { own } from '@/core/records';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { textSizes } from '@/design-system/theme/texts';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { isLong } from './kit/figures';
import { SideBySide } from './kit/SideBySide';

export interface PortfolioTabBodyProps {
  leftTitle?: string;
  leftSubTitle?: string;
  rightTitle?: string;
  rightSubTitle?: string;
  /**
   * A wish rather than a promise: a variant larger than 'header4' gives way to 'header4' when the
   * titles are long.
   */
  titleVariant?: TextVariant;
  subTitleVariant?: TextVariant;
  titleColor?: TextColour;
  subTitleColor?: TextColour;
}

/**
 * Compares the first entry of each variant's sizes. A missing or unknown variant counts as 0 and
 * so is never large.
 */
const isLarge = (variant?: TextVariant) => (own(textSizes, variant)?.[0] ?? 0) > textSizes.header4[0];

/** Two figures about a whole portfolio, each over its caption. */
export const PortfolioTabBody = widget<PortfolioTabBodyProps>('PortfolioTabBody', {}, (props) => {
  const { subTitleVariant, titleColor, subTitleColor, isLoading } = props;
  // Both conditions are needed: without the size check, a long title in a variant smaller than
  // 'header4' would be enlarged to it.
  const isSmall = isLong(props.leftTitle, props.rightTitle) && isLarge(props.titleVariant);
  const titleVariant = isSmall ? 'header4' : props.titleVariant;
  // An empty text is left out altogether, even while loading, so a shimmer appears only where the
  // caller passes some text. The gap of 8 keeps the two shimmers apart and falls to 0 once real
  // text is shown.
  const figure = (title = '', subTitle = '', align: 'flex-start' | 'flex-end' = 'flex-start') => (
    <View style={{ alignItems: align, gap: isLoading ? 8 : 0 }}>
      {!!title && (
        <Text
          variant={titleVariant}
          color={titleColor}
          weight={800}
          isLoading={isLoading}
          shimmerWidth={120}
          shimmerHeight={20}
        >
          {title}
        </Text>
      )}
      {!!subTitle && (
        <Text
          variant={subTitleVariant}
          color={subTitleColor}
          weight={800}
          opac={0.5}
          isLoading={isLoading}
          shimmerWidth={80}
          shimmerHeight={12}
        >
          {subTitle}
        </Text>
      )}
    </View>
  );
  return (
    <SideBySide gap={12} alignItems="center">
      {figure(props.leftTitle, props.leftSubTitle)}
      {figure(props.rightTitle, props.rightSubTitle, 'flex-end')}
    </SideBySide>
  );
});
