/*
 * Draws the categories and the options of a filter sheet as radio rows. Neither widget keeps a
 * choice of its own: each reads a store path through useLive and compares the value with its own
 * title, so the title is the identity of a row as well as its text. A press only calls onClick,
 * and the marks move once the value in the store has changed. Both hand their content to Row,
 * which supplies the radio role, the spoken label and the bottom border.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { Choice } from '@/design-system/fields/Choice';
import { RadioButton } from '@/design-system/fields/RadioButton';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';

// The two columns of a filter sheet. The choices are kept in the store, and the actions of the layout change them.

interface RowProps {
  title: string;
  isChosen: boolean;
  onClick?: () => unknown;
  /**
   * Spread after the border and radius that Row sets, so it can replace them.
   */
  look: CardProps;
  children: ReactNode;
}

/**
 * The shared frame of both widgets. The title is passed on as the accessibility label because the
 * children are free in what they draw. Without an onClick a press does nothing; with one, its
 * result is returned to Choice.
 */
const Row = ({ title, isChosen, onClick, look, children }: RowProps) => (
  <Choice role="radio" isSelected={isChosen} accessibilityLabel={title} onClick={() => onClick?.()}>
    <Card borderBottomColor="black03_grey" borderBottomWidth={1} radius="zero" {...look}>
      {children}
    </Card>
  </Choice>
);

export interface FiltersTabProps {
  /**
   * Compared with the values in the store, so two categories of the same title would be marked
   * together.
   */
  title: string;
  /** Store path of the category whose options are shown. */
  activeTitleKey: string;
  /** Store path of the category in which something is chosen. */
  selectedTabNameKey: string;
  onClick?: () => unknown;
  /**
   * Wins over the centring and the paddings that the widget sets by itself.
   */
  wrapperProps?: CardProps;
  titleProps?: TextProps;
  /**
   * Changes the look of the dot, not whether it is shown.
   */
  dotProps?: CardProps;
}

/** A category of filters. */
export const FiltersTab = widget<FiltersTabProps>(
  'FiltersTab',
  { fetched: { title: 'text', activeTitleKey: 'text', selectedTabNameKey: 'text' } },
  ({ title, activeTitleKey, selectedTabNameKey, onClick, ...props }) => {
    // The comparison is strict: a stored number 5 does not match the title '5'.
    const isActive = useLive<unknown>(activeTitleKey, '') === title;
    // Read from a path of its own, so the dot may sit on one category while another is open. A
    // path holds one title at a time, hence the dot marks a single category.
    const hasChoice = useLive<unknown>(selectedTabNameKey, '') === title;
    return (
      <Row
        title={title}
        isChosen={isActive}
        onClick={onClick}
        look={{ justifyContent: 'center', p: 'sm', pr: 'xs', ...props.wrapperProps }}
      >
        <View style={{ alignSelf: 'flex-start' }}>
          <Text variant="label1" weight={700} color={isActive ? 'blue01' : 'white'} {...props.titleProps}>
            {title}
          </Text>
          {hasChoice && (
            <Card
              width={6}
              aspectRatio={1}
              radius="xxl"
              color="market_down"
              position="absolute"
              right={-5}
              top={1}
              {...props.dotProps}
            />
          )}
        </View>
      </Row>
    );
  },
);

export interface FiltersTabValueProps {
  title: string;
  /**
   * Missing or empty, it leaves out the second line. The `!!` in front of it turns an empty text
   * into false, since React Native accepts no bare text inside a View.
   */
  subTitle?: string;
  /** Store path of the option that is chosen. */
  activeTitleKey: string;
  onClick?: () => unknown;
  wrapperProps?: CardProps;
  titleProps?: TextProps;
  subTitleProps?: TextProps;
}

/** An option of a category. */
export const FiltersTabValue = widget<FiltersTabValueProps>(
  'FiltersTabValue',
  { fetched: { title: 'text', activeTitleKey: 'text' } },
  ({ title, subTitle, activeTitleKey, onClick, ...props }) => {
    // Drives the radio state of the row, the drawn button and the title colour together, so the
    // three cannot disagree.
    const isSelected = useLive<unknown>(activeTitleKey, '') === title;
    return (
      <Row title={title} isChosen={isSelected} onClick={onClick} look={{ ...props.wrapperProps }}>
        <Card flexDirection="row" gap={4} py="4b" pl="4b">
          <View style={{ marginTop: 2 }}>
            <RadioButton isSelected={isSelected} />
          </View>
          <View style={{ flex: 1, gap: 4 }}>
            <Text variant="label1" weight={700} color={isSelected ? 'blue01' : 'white'} {...props.titleProps}>
              {title}
            </Text>
            {!!subTitle && (
              <Text variant="label2" weight={700} color="grey01_black04" {...props.subTitleProps}>
                {subTitle}
              </Text>
            )}
          </View>
        </Card>
      </Row>
    );
  },
);
