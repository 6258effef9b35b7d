import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Link } from '@/design-system/basics/Link';
import { Picture, variants } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';

export interface EmptyTexts {
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
}

interface NothingToShowProps {
  height: number;
  texts?: EmptyTexts;
  /** Address of the picture. Without it, the general picture for empty charts is shown. */
  src?: string;
  onRetry?: () => unknown;
}

/** Shown in place of a chart that has no prices. */
export function NothingToShow({ height, texts = {}, src, onRetry }: NothingToShowProps) {
  const { theme } = useTheme();
  const picture = src ?? `${calculatedENV('ASSET_URL')}/assets/graph_empty.png`;
  // with a picture of its own, a chart has picture and words at the left instead of in the middle
  const alignItems = src ? undefined : 'center';
  return (
    <View style={{ height, justifyContent: 'center', alignItems, gap: 12 }}>
      <Picture
        addresses={variants(picture, theme === 'light')}
        resizeMode="contain"
        style={{ width: 155, height: 53 }}
      />
      <View style={{ alignItems, gap: 4 }}>
        <Text variant="header4" weight={700} color="grey06">
          {texts.title || 'Oops! No Data Available'}
        </Text>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 }}>
          <Text variant="label2" weight={700} color="grey01_black04">
            {texts.subTitle || 'Sorry for that, but you can always retry'}
          </Text>
          {/* not inside the text: there it would be too small for a finger */}
          {onRetry && (
            <Link onClick={() => void onRetry()} variant="label2" weight={700} color="action_pending">
              {texts.buttonTitle || 'Retry'}
            </Link>
          )}
        </View>
      </View>
    </View>
  );
}
