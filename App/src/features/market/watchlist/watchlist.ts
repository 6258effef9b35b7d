import { inTurn } from '@/core/async';
import { hapticFeedback } from '@/core/platform/haptics';
import { isRecord } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { GET_WATCHLIST, TOGGLE_WATCHLIST, TOGGLE_WATCHLIST_V2 } from '@/data/catalogue/home';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { onSession } from '@/data/session/events';
import { entries, mergeEntry } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { showToast } from '@/design-system/sheets/toasts';

type Symbols = readonly string[];

/**
 * The list as the server sent it last, and the user's changes that are not confirmed yet. The store shows both
 * together.
 */
let confirmed: Symbols = [];
const wishes = new Map<string, boolean>();

function show() {
  const added = [...wishes].filter(([symbol, isOn]) => isOn && !confirmed.includes(symbol));
  const kept = confirmed.filter((symbol) => wishes.get(symbol) !== false);
  put('assets', { watchlistAssets: [...added.map(([symbol]) => symbol), ...kept] });
}

export const isWatched = (symbol: string) => store.getState().assets.watchlistAssets.includes(symbol);

onSession('ended', () => {
  confirmed = [];
  wishes.clear();
});

/** Sends one request after the other, so that the newest answer always has the newest list. */
const request = inTurn();

const symbolsIn = (list: unknown): Symbols | undefined =>
  Array.isArray(list) ? list.filter((symbol) => typeof symbol === 'string') : undefined;

/** Takes a list from the server as the confirmed watchlist. */
export function adoptWatchlist(symbols: Symbols) {
  confirmed = symbols;
  show();
  put('assets', { watchListLoading: false });
}

/** Loads the watchlist, and returns it with the rows that the server sends along. */
export const loadWatchlist = (params?: object): Promise<{ symbols?: Symbols; data?: unknown }> =>
  request(async () => {
    const answer = await ask(GET_WATCHLIST, { params: params ?? {} });
    if (!isRecord(answer)) return {};
    const symbols = symbolsIn(answer.symbolArray);
    if (symbols) adoptWatchlist(symbols);
    return { symbols, data: answer.data };
  });

/** Watched coins that have no price yet. The server sends their figures when it is told of them. */
const withoutPrice = () => {
  const { allCoins, watchlistData } = entries();
  const known = { ...(allCoins as object), ...(watchlistData as object) };
  return store.getState().assets.watchlistAssets.filter((symbol) => !Object.hasOwn(known, symbol));
};

async function change(symbol: string, isDisabled: boolean): Promise<Symbols> {
  const options = { tellsSuccess: true };
  const answer = entries().isToggleWatchlistV2
    ? await send(TOGGLE_WATCHLIST_V2, { symbol, isDisabled, coinData: withoutPrice() }, options)
    : await send(TOGGLE_WATCHLIST, { symbol, isDisabled }, options);
  const list = isRecord(answer) && isRecord(answer.data) ? answer.data : {};
  const watched = symbolsIn(list.watchlist);
  if (!watched) throw new Error('the answer has no watchlist');
  if (isRecord(list.updatedWatchlist)) mergeEntry('watchlistData', list.updatedWatchlist);
  return watched;
}

async function settle(symbol: string) {
  const isOn = wishes.get(symbol);
  // an earlier request has already settled this coin
  if (isOn === undefined) return;
  try {
    if (isOn !== confirmed.includes(symbol)) adoptWatchlist(await change(symbol, !isOn));
  } catch (error) {
    if (isOver(error)) return;
    handleError(error);
    if (wishes.get(symbol) === isOn) {
      const title = isOn ? 'Error in adding to watchlist' : 'Error in removing from watchlist';
      showToast({
        type: 'error',
        topOffset: 50,
        visibilityTime: 6000,
        props: { title, isDismissible: true },
      });
    }
  }
  if (wishes.get(symbol) === isOn) wishes.delete(symbol);
  show();
}

/** Adds a coin to the watchlist, or removes it. The change shows at once, and is undone when the server refuses it. */
export function toggleWatched(symbol: string): Promise<void> {
  hapticFeedback('soft');
  wishes.set(symbol, !isWatched(symbol));
  show();
  return request(() => settle(symbol));
}
