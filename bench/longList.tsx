/*
 * Scrolls a list of 1,000 market rows for six seconds and reports the share of late frames. A
 * single frame loop does everything: it records the time, moves the list and writes new prices for
 * rows in sight, so that scrolling and live updates compete as they would on a real screen.
 */
import { appendEntry, setEntries } from '@/data/store/entries';
import { LongList } from '@/design-system/screens/LongList';
import { AssetCardLite } from '@/features/market/lists/AssetCardLite';
import type { Figure } from './figure';
import { draw } from './harness';

const coins = Array.from({ length: 1000 }, (_, i) => `coin${i}`);
const SECONDS = 6;
/** Pixels. */
const ROW = 80;

const quote = (coin: string, n: number) => ({
  [coin]: { buy_rate: `${1000 + n}`, change_day: (n % 9) - 4 },
});

/** Scrolls a market of 1,000 coins down and up while fifty prices a second change. */
export async function longList(): Promise<Figure[]> {
  // The index serves as n: coin5 gets the price 1005 and the change 5 - 4 = 1.
  setEntries({ allCoins: Object.assign({}, ...coins.map(quote)) });
  await draw(() => (
    <LongList
      items={coins}
      keyOf={(coin) => coin}
      draw={(coin) => (
        <AssetCardLite
          item={{ attributes: { coinSymbol: coin, coinName: 'A coin', price: 1, percentChange: 1 } }}
        />
      )}
    />
  ));
  // Views inside the list are just as tall, so height alone does not find the one that scrolls;
  // its overflow must be other than visible too.
  const list = [...document.querySelectorAll('div')].find(
    (view) => view.scrollHeight > 50_000 && getComputedStyle(view).overflowY !== 'visible',
  );
  if (!list) throw new Error('there is no list to scroll');
  const times: number[] = [];
  await new Promise<void>((done) => {
    requestAnimationFrame(function next(time) {
      times.push(time);
      const n = times.length;
      // Ends the loop by not asking for another frame.
      if (time - times[0]! > SECONDS * 1000) return done();
      // Turns round every 150 frames, after about 4,500 pixels or 56 rows.
      list.scrollTop += n % 300 < 150 ? 30 : -30;
      // fifty prices a second: five of the rows in sight at every sixth frame
      const seen = Math.floor(list.scrollTop / ROW);
      if (n % 6 === 0)
        appendEntry(
          'allCoins',
          Object.assign({}, ...coins.slice(seen, seen + 5).map((coin) => quote(coin, n))),
        );
      requestAnimationFrame(next);
    });
  });
  // The first frame has none before it, so there is one gap fewer than there are times. At 60
  // frames a second, a gap over 32 ms means that about one frame was missed.
  const late = times.filter((time, i) => i > 0 && time - times[i - 1]! > 32).length;
  return [
    {
      what: '1,000 live rows scrolled: frames over 32 ms',
      measured: (100 * late) / (times.length - 1),
      unit: '%',
      bound: { most: 5 },
    },
  ];
}
