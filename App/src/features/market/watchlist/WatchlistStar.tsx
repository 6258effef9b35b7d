import { useStore } from '@/data/store/useStore';
import { Icon } from '@/design-system/basics/Icon';
import { widget } from '@/design-system/frame/widget';
import { toggleWatched } from './watchlist';

export interface WatchlistStarProps {
  symbol: string;
  /** What a screen reader calls the coin. */
  name?: string;
  /** Told of each press, with what that has made of the star. */
  onChange?: (isOn: boolean) => unknown;
}

/** Filled while the coin is on the watchlist; a press puts it there or takes it off. */
export const WatchlistStar = widget<WatchlistStarProps>(
  'WatchlistStar',
  { required: ['symbol'] },
  ({ symbol, name = symbol.toUpperCase(), onChange }) => {
    const isOn = useStore(({ assets }) => assets.watchlistAssets.includes(symbol));
    return (
      <Icon
        name={isOn ? 'star_filled_blue' : 'star_white'}
        sameForLight={isOn}
        isPadding
        accessibilityLabel={isOn ? `Take ${name} off the watchlist` : `Add ${name} to the watchlist`}
        // the star itself is never busy: each press counts
        onClick={() => {
          onChange?.(!isOn);
          void toggleWatched(symbol);
        }}
      />
    );
  },
);
