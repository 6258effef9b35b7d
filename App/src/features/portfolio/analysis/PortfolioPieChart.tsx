import { View } from 'react-native';
import { PieChart } from '@/charts/PieChart';
import { parseAmount, withNumbers } from '@/core/money/parse';
import { useWidth } from '@/core/react/useWidth';
import { isRecord } from '@/core/records';
import { GET_PORTFOLIO_ANALYSIS_PIE_DATA } from '@/data/catalogue/portfolio';
import { useAsk } from '@/data/graphql/useAsk';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { widget } from '@/design-system/frame/widget';

interface Answer {
  pieChartPoints?: readonly { x?: string; y?: number | string }[];
  styleConfig?: {
    width?: number;
    height?: number;
    radius?: number;
    innerRadius?: number;
    colorScale?: readonly string[];
  };
}

const outline = { alignSelf: 'center', width: 240, height: 240, borderRadius: 120 } as const;

/** A pie chart of how the user's money is spread. The backend sends the shares, and the size of the chart. */
export const PortfolioPieChart = widget<object>('PortfolioPieChart', {}, () => {
  const screenWidth = useWidth();
  const { value, hasFailed } = useAsk(GET_PORTFOLIO_ANALYSIS_PIE_DATA, { params: { screenWidth } });
  const { pieChartPoints = [], styleConfig = {} }: Answer = isRecord(value) ? value : {};
  const { colorScale, ...size } = withNumbers(styleConfig, 'width', 'height', 'radius', 'innerRadius');
  if (value === undefined && !hasFailed) return <Shimmer style={outline} />;
  if (!pieChartPoints.length) return null;
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={pieChartPoints
        .flatMap(({ x = '', y }) => (parseAmount(y) ? `${x} ${y}%` : []))
        .join(', ')}
      style={{ alignItems: 'center' }}
    >
      <PieChart values={pieChartPoints.map(({ y }) => parseAmount(y) ?? 0)} colours={colorScale} {...size} />
    </View>
  );
});
