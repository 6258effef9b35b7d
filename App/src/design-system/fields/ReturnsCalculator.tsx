import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { isRecord } from '@/core/records';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { InputRange } from './InputRange';
import { ReturnsFooter, type ReturnsFooterProps } from './ReturnsFooter';

interface Named {
  key: string;
  label: string;
}

export interface ReturnsCalculatorProps extends ReturnsFooterProps {
  /** The pills to choose from, for example kinds of investment. */
  pillTypeList: readonly Named[];
  /** The pill that is chosen at first. */
  selectedIndex?: number;
  /** The entries that each press steps through, for example periods. */
  sortKeyList: readonly Named[];
  /** The amounts at the ends of the slider, and the step between two of them. */
  sliderRange: { min: number; max: number } | string;
  snapStep?: number;
  inputLabel: string;
  pillLabel: string;
  /** The amount as it is shown. */
  formatedValue: string;
  onSliderChange: (amount: number) => void;
  /** Gets the chosen pill and the place in `sortKeyList`, at first and after each change. */
  onPillChange: (pill: Named | undefined, index: number) => void;
}

/** The range for a layout that only asks for a slider, without giving amounts. */
const USUAL = { min: 10000, max: 100000 };

/**
 * A slider for an amount, and what an investment of it would have become. The owner calculates and provides all texts.
 */
export const ReturnsCalculator = widget<ReturnsCalculatorProps>(
  'ReturnsCalculator',
  {
    required: [
      'pillTypeList',
      'sortKeyList',
      'sliderRange',
      'currency',
      'inputLabel',
      'pillLabel',
      'returnsLabel',
      'onSliderChange',
      'formatedValue',
      'formattedCalculatedValue',
      'onPillChange',
    ],
    fetched: {
      pillTypeList: 'object',
      sortKeyList: 'object',
      currency: 'text',
      inputLabel: 'text',
      pillLabel: 'text',
      returnsLabel: 'text',
      onSliderChange: 'function',
      onPillChange: 'function',
      formatedValue: 'any',
      formattedCalculatedValue: 'any',
    },
  },
  ({ pillTypeList, sortKeyList, sliderRange, selectedIndex = 0, ...props }) => {
    const [pill, choose] = useState(pillTypeList[selectedIndex]);
    const [index, step] = useState(0);
    const report = useEffectEvent(() => props.onPillChange(pill, index));
    // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is reported
    useEffect(() => void report(), [pill, index]);
    return (
      <View testID={props.testId}>
        <BackgroundGrid color="black03" opacity="25b" gridColWidth={24} gridColHeight={24}>
          {/* the padding is inside the grid, which would cut off the touches that the handle takes beyond the track */}
          <View style={{ padding: space(3) }}>
            {pillTypeList.length > 0 && (
              <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: space(6) }}>
                {pillTypeList.map((each) => (
                  <Pills
                    key={each.key}
                    label={each.label}
                    size="md"
                    isBorder
                    isActive
                    isChosen={each.key === pill?.key}
                    variant={each.key === pill?.key ? 'primary' : 'secondary'}
                    onClick={() => choose(each)}
                  />
                ))}
              </View>
            )}
            <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
              <View>
                <Text variant="label1" weight={700} color="grey01_black04">
                  {props.inputLabel}
                </Text>
                <Text variant="header4" weight={700}>
                  {props.formatedValue}
                </Text>
              </View>
              <View style={{ alignItems: 'flex-end' }}>
                <Text variant="label1" weight={700} color="grey01_black04">
                  {props.pillLabel}
                </Text>
                <PressableView
                  role="button"
                  onClick={() => step((index + 1) % Math.max(1, sortKeyList.length))}
                  style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}
                >
                  <Text variant="value4" weight={700} color="blue01">
                    {sortKeyList[index]?.label ?? ''}
                  </Text>
                  <Icon name="sort_blue" size="xxs" />
                </PressableView>
              </View>
            </View>
            <View style={{ marginTop: space(2) }}>
              <InputRange
                {...(isRecord(sliderRange) ? sliderRange : USUAL)}
                step={props.snapStep}
                accessibilityLabel={props.inputLabel}
                valueText={props.formatedValue}
                activeBarColor="blue01"
                dotColor="blue01"
                onSliderChange={props.onSliderChange}
              />
            </View>
          </View>
        </BackgroundGrid>
        <View style={{ marginTop: space(2), marginBottom: space(4), paddingHorizontal: space(3) }}>
          <ReturnsFooter {...props} />
        </View>
      </View>
    );
  },
);
