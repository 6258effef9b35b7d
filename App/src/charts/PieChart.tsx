import Svg, { Circle } from 'react-native-svg';

export interface PieChartProps {
  /** The size of each slice. A value of 0 or less draws none. */
  values: readonly number[];
  /** Colour values, which start again from the first one if there are more slices. */
  colours?: readonly string[];
  width?: number;
  height?: number;
  /** The ring lies between these two radii. */
  radius?: number;
  innerRadius?: number;
}

const COLOURS = ['#C1EA3E', '#EFC4FF', '#7471E0'];

/** Where the slices begin and how long they are, as shares of the ring. */
export function slicesOf(values: readonly number[]) {
  const shares = values.map((value) => Math.max(0, value) || 0);
  const whole = shares.reduce((sum, share) => sum + share, 0);
  let start = 0;
  return shares.map((share) => {
    const slice = { start, length: whole && share / whole };
    start += slice.length;
    return slice;
  });
}

/** A ring of slices, clockwise from the top. It has no labels: the component around it can add a legend. */
export function PieChart({ values, colours = [], width = 350, height = 200, ...ring }: PieChartProps) {
  const { radius = 90, innerRadius = 40 } = ring;
  const palette = colours.length ? colours : COLOURS;
  const middle = (radius + innerRadius) / 2;
  const way = 2 * Math.PI * middle;
  const slices = slicesOf(values);
  if (!slices.some(({ length }) => length)) return null;
  return (
    <Svg width={width} height={height} viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}>
      {slices.map(({ start, length }, i) => (
        <Circle
          // biome-ignore lint/suspicious/noArrayIndexKey: a slice is known by its place
          key={i}
          r={middle}
          fill="none"
          stroke={palette[i % palette.length]}
          strokeWidth={Math.abs(radius - innerRadius)}
          strokeDasharray={[length * way, way]}
          rotation={360 * start - 90}
        />
      ))}
    </Svg>
  );
}
