/*
 * Draws a slice of the newest entries as an autoplaying carousel of news cards, for a page laid
 * out by the server. The start and count of the layout go unchanged into the query as its
 * variables, and each record of the result becomes one slide. A press on a slide leads to the
 * learn page and is logged.
 */
import { recordsIn } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_CRYPTO_BYTES } from '@/data/catalogue/engagement';
import { useAsk } from '@/data/graphql/useAsk';
import { NewsCard } from '@/design-system/cards/NewsCard';
import { widget } from '@/design-system/frame/widget';
import { CarouselComponents } from '@/design-system/slides/CarouselComponents';
import { runAction } from '@/sdui/kit/runAction';
import { type CryptoByte, pictureOf } from './bytes';

export interface CryptoBytesCarouselProps {
  /** Where in the list of the newest entries the carousel starts, and how many it shows. */
  dataFetchDetails: { query?: string; params: { start: number; count: number } };
}

/** Opens the feed at the pressed entry. */
function open(byte: CryptoByte, place: number) {
  // Not awaited, so the click is logged without waiting for the navigation to finish.
  void runAction('goToPage', {
    page: 'LEARN',
    params: {
      byteTypes: ['article', 'poll', 'quiz', 'reel'],
      assetTypes: ['crypto'],
      activeType: '',
      heading: 'Your Feed',
      articleId: byte.crypto_byte_id,
    },
  });
  // The logged position counts from 1, while place counts from 0: the first slide is logged as 1.
  logService({
    name: 'Inshorts Clicked',
    allProperties: {
      page: 'HOME',
      component: 'Inshorts',
      author: byte.author,
      topic: byte.heading,
      tags: JSON.stringify(byte.hashtags),
      type: byte.byte_type,
      position: place + 1,
    },
  });
}

/** What is new to learn, one after another, for a page that the server describes. */
export const CryptoBytesCarousel = widget<CryptoBytesCarouselProps>(
  'CryptoBytesCarousel',
  {
    required: ['dataFetchDetails'],
    // Compared with null and not by truthiness, because a start of 0 is the ordinary first slice.
    // The loose comparison turns away undefined as well.
    isUsable: ({ dataFetchDetails: { params } }) => params.start != null && params.count != null,
  },
  ({ dataFetchDetails: { params } }) => {
    const { value } = useAsk(GET_CRYPTO_BYTES, params, { isCached: true });
    const bytes = recordsIn<CryptoByte>(value);
    // Without records nothing is drawn, not even an empty carousel.
    if (!bytes.length) return null;
    return (
      <CarouselComponents autoPlay labels={bytes.map(({ author = '' }) => author)}>
        {bytes.map((byte, place) => (
          <NewsCard
            key={byte.crypto_byte_id}
            variant="overlay-header"
            borderRadiusBottom={false}
            titleVariant="header4"
            title={byte.heading}
            image={pictureOf(byte.thumbnails)}
            author={byte.author}
            onClick={() => open(byte, place)}
          />
        ))}
      </CarouselComponents>
    );
  },
);
