/*
 * Draws an open ring with a dot in its gap, coloured by the theme and labelled with the app's
 * name.
 */
import { Circle, Path } from 'react-native-svg';
import { APP_NAME } from '@/core/config/appName';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { Drawing } from './Drawing';

export interface BrandProps {
  width?: number;
  height?: number;
}

/** The app's logo. */
export const Brand = widget<BrandProps>('Brand', {}, ({ width = 200, height = 200 }) => {
  const { text, tokens } = useTheme();
  // At the default 200 by 200, the 24-unit view box is scaled by about 8.3, so the 3.6 stroke
  // comes out 30 wide.
  return (
    <Drawing label={APP_NAME} width={width} height={height} viewBox="0 0 24 24">
      <Path
        d="M19.5 9.3A8 8 0 1 1 14.5 4.4"
        fill="none"
        stroke={text.white}
        strokeWidth={3.6}
        strokeLinecap="round"
      />
      <Circle cx={18.2} cy={5.6} r={2.3} fill={tokens['brand03.01']} />
    </Drawing>
  );
});
