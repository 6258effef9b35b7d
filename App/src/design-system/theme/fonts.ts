import ExtraLight from '@expo-google-fonts/poppins/200ExtraLight/Poppins_200ExtraLight.ttf';
import Light from '@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf';
import Regular from '@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf';
import Bold from '@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf';
import ExtraBold from '@expo-google-fonts/poppins/800ExtraBold/Poppins_800ExtraBold.ttf';
import Black from '@expo-google-fonts/poppins/900Black/Poppins_900Black.ttf';
import type { fontFamilies } from './texts';

type FontFamily = (typeof fontFamilies)[keyof typeof fontFamilies];

/** For expo-font, at start-up. The families are commercial; Poppins, which has the ₹ sign, stands in for them. */
export const fonts: Record<FontFamily, number> = {
  'Nexa-Light': ExtraLight,
  'Nexa-Book': Light,
  'Nexa-Regular': Regular,
  'Nexa-Bold': Bold,
  'Nexa-ExtraBold': ExtraBold,
  'Nexa-Black': Black,
};
