import { useStore } from '@/data/store/useStore';
import { Icon } from '@/design-system/basics/Icon';
import { widget } from '@/design-system/frame/widget';
import { toggleWatched } from './watchlist';

export interface WatchlistStarProps {
  symbol: string;
  /** What a screen reader calls the coin. */
  name?: string;
  /** Called at each press, with whether the coin is on the watchlist now. */
  onChange?: (isOn: boolean) => unknown;
}

/** The star of a coin, filled while the coin is on the watchlist. A press adds or removes the coin. */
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
        accessibilityLabel={isOn ? `Remove ${name} from the watchlist` : `Add ${name} to the watchlist`}
        // the star itself is never busy: each press counts
        onClick={() => {
          onChange?.(!isOn);
          void toggleWatched(symbol);
        }}
      />
    );
  },
);
