import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { readDate } from '@/core/dates';
import { navigate } from '@/core/navigation/navigation';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { NewsCard, type NewsCardProps } from '@/design-system/cards/NewsCard';
import { widget } from '@/design-system/frame/widget';
import { VerticalGestureView } from '@/design-system/slides/VerticalGestureView';
import { space } from '@/design-system/theme/spacing';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { type CryptoByte, pictureOf, readOn, shareByte } from './bytes';

type ButtonLook = Pick<ButtonProps, 'icon' | 'iconPosition' | 'title' | 'variant' | 'size'>;

interface Article extends CryptoByte {
  body?: string;
  created_at?: string;
  /** Its film on the public video site. */
  video_link?: string;
  article_config?: {
    pageColor?: CardColour;
    articleCard?: Pick<
      NewsCardProps,
      | 'titleVariant'
      | 'variant'
      | 'hasBottomBar'
      | 'borderRadiusTop'
      | 'bottomBarColor'
      | 'bottomBarTextColor'
    >;
    author?: { prefix?: string };
    body?: Pick<TextProps, 'color' | 'variant'>;
    buttonConfig?: { button1?: ButtonLook; button2?: ButtonLook };
  };
}

export interface ArticleCardProps {
  item: Article;
  index?: number;
}

/** The largest share of the page's height that the picture may take: the text needs the rest. */
const PICTURE = 0.44;

/** A short article that fills a page of the feed. */
export const ArticleCard = widget<ArticleCardProps>(
  'LearnNewsCard',
  { required: ['item'] },
  ({ item, index }) => {
    const { author, created_at, video_link } = item;
    const look = item.article_config ?? {};
    const { button1, button2 } = look.buttonConfig ?? {};
    const { width, height } = useWindowDimensions();
    const day = created_at ? readDate(created_at) : undefined;
    const byte = { ...item, index };
    return (
      // the buttons stand above the shade at the foot of the feed
      <VerticalGestureView color={look.pageColor} headerIndex={1} footerIndex={1} bottomMargin="xxl">
        <NewsCard
          variant="overlay-header"
          borderRadiusTop={false}
          {...look.articleCard}
          overlayAspectRatio={Math.max(15 / 13, width / (PICTURE * height))}
          title={item.heading}
          image={pictureOf(item.thumbnails)}
          author={author && [look.author?.prefix, author].filter(Boolean).join(' ')}
          reads={day?.isValid() ? day.format('DD MMM YYYY') : undefined}
          videoId={video_link}
          onYoutubeVideoClick={() => navigate('YOUTUBE_PLAYER', { videoId: video_link })}
        />
        <ScrollView nestedScrollEnabled contentContainerStyle={{ padding: space(4) }}>
          <Text {...look.body}>{item.body}</Text>
        </ScrollView>
        <View style={{ flexDirection: 'row', justifyContent: 'center', paddingHorizontal: space(2) }}>
          <Half>
            <Button title="Share" {...button1} isButtonFluid onClick={() => shareByte(byte)} />
          </Half>
          {!!item.external_link && (
            <Half>
              <Button title="Read more" {...button2} isButtonFluid onClick={() => readOn(byte)} />
            </Half>
          )}
        </View>
      </VerticalGestureView>
    );
  },
);

const Half = ({ children }: { children: ReactNode }) => (
  <View style={{ width: '50%', paddingHorizontal: space(2) }}>{children}</View>
);
