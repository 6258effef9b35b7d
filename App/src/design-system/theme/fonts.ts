import Light from '@expo-google-fonts/figtree/300Light/Figtree_300Light.ttf';
import Regular from '@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf';
import Medium from '@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf';
import ExtraBold from '@expo-google-fonts/figtree/800ExtraBold/Figtree_800ExtraBold.ttf';
import Black from '@expo-google-fonts/figtree/900Black/Figtree_900Black.ttf';
import type { fontFamilies } from './texts';

type FontFamily = (typeof fontFamilies)[keyof typeof fontFamilies];

/**
 * For expo-font, at start-up. The families are commercial. Figtree stands in for them: it has the ₹ sign, and digits of
 * equal width. Figtree looks lighter than its weights say, so some families get a heavier one.
 */
export const fonts: Record<FontFamily, number> = {
  'Nexa-Light': Light,
  'Nexa-Book': Regular,
  'Nexa-Regular': Medium,
  'Nexa-Bold': ExtraBold,
  'Nexa-ExtraBold': Black,
  'Nexa-Black': Black,
};
