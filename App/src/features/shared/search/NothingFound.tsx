import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { calculatedENV } from '@/core/config/settings';
import { Drawing } from '@/design-system/basics/Drawing';
import { Image } from '@/design-system/basics/Image';
import { Spoken } from '@/design-system/basics/Spoken';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';

const Magnifier = () => (
  <View style={{ opacity: 0.35 }}>
    <Drawing width={147} height={138} viewBox="0 0 147 138">
      <Circle cx={62} cy={58} r={46} fill="none" stroke="#A4A5AB" strokeWidth={8} />
      <Path
        d="M96 92l36 34M40 58a22 22 0 0 1 22-22"
        fill="none"
        stroke="#A4A5AB"
        strokeWidth={8}
        strokeLinecap="round"
      />
    </Drawing>
  </View>
);

/** Shown in place of hits, with a message. */
export function NothingFound({ message = '' }: { message?: string }) {
  const { theme } = useTheme();
  return (
    <View style={{ alignItems: 'center', gap: 24, paddingTop: 128 }}>
      {theme === 'light' ? (
        <Image
          src={`${calculatedENV('ASSET_CLASS_IMAGE_URL')}empty-search_light.jpg`}
          width={140}
          height={140}
          placeholder={<Magnifier />}
        />
      ) : (
        <Magnifier />
      )}
      <Spoken words={message} isAlert>
        <Text variant="header4" weight={700} textAlign="center">
          {message}
        </Text>
      </Spoken>
    </View>
  );
}
