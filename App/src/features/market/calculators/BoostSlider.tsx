import { useState } from 'react';
import { View } from 'react-native';
import { directionOf, trendColour } from '@/core/money/change';
import { compare, cutAmount, multiply } from '@/core/money/decimal';
import { logService } from '@/core/telemetry/log';
import { Card } from '@/design-system/basics/Card';
import { Grid } from '@/design-system/basics/Grid';
import { Margin } from '@/design-system/basics/Margin';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { InputRange } from '@/design-system/fields/InputRange';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';

export interface BoostSliderProps {
  headerText1?: string;
  headerText2?: string;
  /** The price changes that the slider offers, in percent. */
  trackPoints: readonly number[];
  selectedTrackPoint?: number;
  /** The leverages to choose from: 2 stands for twice the money. */
  pills: readonly number[];
  selectedPill?: number;
}

const HANDLE = 16;
const DOT = 6;

const Heading = ({ children }: { children?: string }) => (
  <Text variant="label2" weight={700}>
    {children ?? ''}
  </Text>
);

const moveText = (move: number | string) => `${compare(move, 0) > 0 ? '+' : ''}${move}%`;

const Figure = ({ percent }: { percent: number | string }) => (
  <Text variant="title1" weight={800} color={trendColour(directionOf(percent))}>
    {moveText(percent)}
  </Text>
);

/** The labels below the slider, each under the place where the handle selects it. */
const Marks = ({ moves }: { moves: readonly number[] }) => {
  const { text } = useTheme();
  return (
    <View
      aria-hidden
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        paddingHorizontal: (HANDLE - DOT) / 2,
        height: 30,
      }}
    >
      {moves.map((move) => (
        <View key={move} style={{ width: DOT }}>
          <View style={{ height: DOT, borderRadius: DOT / 2, backgroundColor: text.grey01 }} />
          <View style={{ position: 'absolute', top: 12, left: -24, right: -24, alignItems: 'center' }}>
            <Text variant="graphValue" weight={800} color="grey01">
              {moveText(move)}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
};

/** Shows how leverage multiplies the gain or loss when a price changes. */
export const BoostSlider = widget<BoostSliderProps>(
  'BoostSlider',
  {
    required: ['trackPoints', 'pills'],
    isUsable: ({ trackPoints }) => trackPoints.length > 1,
    kinds: { selectedTrackPoint: 'number', selectedPill: 'number' },
  },
  (props) => {
    const [trackPoints, pills] = [props.trackPoints.map(Number), props.pills.map(Number)];
    const [place, setPlace] = useState(Math.max(0, trackPoints.indexOf(props.selectedTrackPoint ?? NaN)));
    const [leverage, setLeverage] = useState(props.selectedPill ?? pills[0] ?? 1);
    const move = trackPoints[place] ?? 0;
    return (
      <Card color="black01" p="sm" testId={props.testId}>
        <Heading>{props.headerText1}</Heading>
        <Margin margin="sm" />
        <InputRange
          min={0}
          max={trackPoints.length - 1}
          step={1}
          value={place}
          valueText={moveText(move)}
          accessibilityLabel={props.headerText1}
          lineHeight={6}
          dotHeight={HANDLE - 4}
          barColor="black02"
          activeBarColor="blue01"
          dotColor="blue01"
          hasActiveBar={false}
          onDragEnd={(next) => {
            setPlace(next);
            const allProperties = { value: trackPoints[next] };
            logService({ name: 'Boost Learn BottomSheet Slider Clicked', allProperties });
          }}
        />
        <Marks moves={trackPoints} />
        <Margin margin="lg" />
        <Heading>{props.headerText2}</Heading>
        <Margin margin="xs" />
        {/* takes back the half gap that the grid has around it */}
        <View style={{ marginHorizontal: -4 }}>
          <Grid numColumns={5} horizontalGap={8}>
            {pills.map((times) => (
              <Pills
                key={times}
                label={`${times}x`}
                variant="senary"
                size="md"
                isFluid
                isBorder
                isActive={times === leverage}
                onClick={(selectedPill) => {
                  setLeverage(times);
                  logService({
                    name: 'Boost Learn BottomSheet Pill Clicked',
                    allProperties: { selectedPill },
                  });
                }}
              />
            ))}
          </Grid>
        </View>
        <Margin margin="lg" />
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <View>
            <Heading>Regular returns</Heading>
            <Figure percent={move} />
          </View>
          <View style={{ alignItems: 'flex-end' }}>
            <Heading>Boosted returns</Heading>
            <Figure percent={cutAmount(multiply(move, leverage), 0)} />
          </View>
        </View>
      </Card>
    );
  },
);
