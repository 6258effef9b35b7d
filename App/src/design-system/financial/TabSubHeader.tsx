/*
 * Lays out up to two rows of titles and subtitles in a card, over a background grid unless that is
 * turned off. Props ending in 1 feed the first row and those ending in 2 the second, through one
 * helper that builds the prop names.
 */
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { Card } from '@/design-system/basics/Card';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { PortfolioTabBody } from './PortfolioTabBody';

export interface TabSubHeaderProps {
  /**
   * Decides whether the first row exists: if it is missing or empty, the right title and both
   * subtitles are dropped too, even while loading.
   */
  leftTitle1?: string;
  leftSubTitle1?: string;
  rightTitle1?: string;
  rightSubTitle1?: string;
  titleVariant1?: TextVariant;
  subTitleVariant1?: TextVariant;
  titleColor1?: TextColour;
  subTitleColor1?: TextColour;
  leftTitle2?: string;
  leftSubTitle2?: string;
  rightTitle2?: string;
  rightSubTitle2?: string;
  titleVariant2?: TextVariant;
  subTitleVariant2?: TextVariant;
  titleColor2?: TextColour;
  subTitleColor2?: TextColour;
  backgroundColor?: CardColour;
  isRadius?: boolean;
  /**
   * Only an explicit false removes the grid; leaving it out keeps it.
   */
  hasBackgroundGrid?: boolean;
  /** Colour of the lines in the grid. */
  gridColor?: CardColour;
}

/** Value and returns of a portfolio, below the tabs of its page. */
export const TabSubHeader = widget<TabSubHeaderProps>('TabSubHeader', {}, (props) => {
  // The type 1 | 2 lets the compiler check each built name, so row(2) reads leftTitle2,
  // rightTitle2 and so on. A new numbered prop must exist for both numbers.
  const row = (n: 1 | 2) =>
    !!props[`leftTitle${n}`] && (
      <PortfolioTabBody
        leftTitle={props[`leftTitle${n}`]}
        leftSubTitle={props[`leftSubTitle${n}`]}
        rightTitle={props[`rightTitle${n}`]}
        rightSubTitle={props[`rightSubTitle${n}`]}
        titleVariant={props[`titleVariant${n}`]}
        subTitleVariant={props[`subTitleVariant${n}`]}
        titleColor={props[`titleColor${n}`]}
        subTitleColor={props[`subTitleColor${n}`]}
        isLoading={props.isLoading}
      />
    );
  // Built once and placed in either branch below, so the rows are the same with and without the
  // grid.
  const rows = (
    <Card px="sm" pb="xl" gap={24}>
      {row(1)}
      {row(2)}
    </Card>
  );
  return (
    <Card
      color={props.backgroundColor}
      radius={props.isRadius ? 'xl' : 'zero'}
      hasTopRadius={false}
      isOverflowHidden
    >
      {props.hasBackgroundGrid === false ? (
        rows
      ) : (
        <BackgroundGrid color={props.gridColor}>{rows}</BackgroundGrid>
      )}
    </Card>
  );
});
