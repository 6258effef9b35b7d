import { View } from 'react-native';
import { themes } from '@/design-system/theme/theme';
import type { TextVariant } from '@/design-system/theme/vocabulary';
import { Text } from './Text';

export interface InitialProps {
  /** The name whose first letter is shown. Without a name the place stays empty. */
  name?: string;
  size: number;
  variant?: TextVariant;
}

const fitting = (size: number): TextVariant => (size < 24 ? 'tag' : size < 40 ? 'title3' : 'title1');

/** Replaces a missing picture by a letter on a disc, which is dark in both themes. */
export function Initial({ name, size, variant = fitting(size) }: InitialProps) {
  const place = { width: size, height: size, alignItems: 'center', justifyContent: 'center' } as const;
  if (!name) return <View style={place} />;
  return (
    <View style={{ ...place, borderRadius: size / 2, backgroundColor: themes.dark.card.black03 }}>
      <Text theme="dark" variant={variant} weight={800}>
        {[...String(name)][0]?.toUpperCase()}
      </Text>
    </View>
  );
}
