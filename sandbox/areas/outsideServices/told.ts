/*
 * Answers the calls that carry analytics and shows the events in a table that reloads itself. The
 * POST routes keep nothing themselves: the table is worked out afresh on each view from the
 * requests recorded in `world.requests`. Batches are flattened into rows, users and asset classes
 * get readable names, and the query of the address then narrows the rows.
 */
import { type Area, webPage } from '../../server/area';
import type { World } from '../../world/world';
import { look } from './look';

// What the app tells outside services, which a development build sends here.

interface Event {
  event_type: string;
  time: number;
  user_id?: string;
  event_properties?: object;
  /**
   * On an `$identify` event these are listed as what is known of the user.
   */
  user_properties?: { $set?: object };
}
/**
 * The key belongs to the whole batch, so all its events get the same asset class.
 */
interface Batch {
  api_key?: string;
  events?: readonly Event[];
}

/** The asset classes by the keys of their analytics in `core/config/build.ts`. */
const assetClasses: Readonly<Record<string, string>> = { 'local-coins': 'Coins', 'local-funds': 'Funds' };

/** The services know a user by the id, and that of the funds by another form of it. */
function nameOf({ accounts }: World, id: string | undefined) {
  if (!id) return 'not known yet';
  // An account without a full name shows its phone number, and an id that fits no account is shown
  // as it came.
  const account = accounts.find(({ uuid }) => uuid === id || btoa(uuid) === id);
  return account?.fullName || account?.phone || id;
}

function eventsTold(world: World) {
  // This must equal the path of the POST route below, or the table stays empty.
  const batches = world.requests.filter(({ name }) => name === '/told/events');
  // A batch without a key or events still passes: it adds no rows. Where both kinds of properties
  // share a name, the one from `$set` wins.
  return batches
    .flatMap(({ args: { api_key = '', events = [] } }: { args: Batch }) =>
      events.map(({ event_type, time, user_id, event_properties, user_properties }) => ({
        time,
        event: event_type === '$identify' ? 'What is known of the user' : event_type,
        assetClass: assetClasses[api_key] ?? 'unknown',
        user: nameOf(world, user_id),
        properties: { ...event_properties, ...user_properties?.$set },
      })),
    )
    .sort((one, other) => other.time - one.time);
}

/**
 * All four characters are replaced in one pass, so the & of a replacement is not replaced again:
 * "A & B" gives "A &#38; B".
 */
const safe = (text: unknown) => String(text).replace(/[&<>"]/g, (char) => `&#${char.charCodeAt(0)};`);
const clock = (time: number) => new Date(time).toLocaleTimeString('en-IN', { hour12: false });

/**
 * This comes after `look`, so its wider `main` wins. The reload every 3 seconds keeps the query,
 * and with it the chosen user or asset class.
 */
const style = `<style>
main{max-width:960px}
table{width:100%;border-collapse:collapse;font-size:14px}
th{text-align:left;color:var(--faint);font-weight:400}
th,td{padding:10px 12px 10px 0;border-bottom:1px solid var(--line);vertical-align:top}
td:first-child{font-variant-numeric:tabular-nums;color:var(--faint)}
a{color:inherit}
@media(min-width:600px){th,td:nth-child(n+3){white-space:nowrap}}
small{display:block;color:var(--faint);overflow-wrap:anywhere}
</style><meta http-equiv="refresh" content="3">`;

interface Choice {
  user?: string;
  assetClass?: string;
}

/** All events, newest first; of one user or asset class after a press on the name. */
function listOfEvents(chosen: Choice, world: World) {
  // A press adds to the earlier choice: with the asset class Coins chosen, a press on a user keeps
  // Coins and narrows it to that user.
  const link = (choice: Choice, text: string) =>
    `<a href="?${safe(new URLSearchParams({ ...chosen, ...choice }))}">${safe(text)}</a>`;
  // A part that was not chosen falls back to the row's own value, so it matches every row. Users
  // are compared by the name shown, not by id.
  const rows = eventsTold(world)
    .filter(
      ({ user, assetClass }) =>
        (chosen.user ?? user) === user && (chosen.assetClass ?? assetClass) === assetClass,
    )
    .map(({ time, event, assetClass, user, properties }) => {
      const details = Object.entries(properties).map(([name, value]) => `${name}: ${JSON.stringify(value)}`);
      return `<tr><td>${clock(time)}<td>${safe(event)}<small>${safe(details.join(', '))}</small>
<td>${link({ assetClass }, assetClass)}<td>${link({ user }, user)}`;
    });
  const all = chosen.user || chosen.assetClass ? '<a href="/told">Show all</a>' : '';
  return `${look}${style}<main><h1 class="words">What analytics are told</h1>
<p>The app sends every half a minute, and when it is hidden. ${all}</p>
<table><tr><th>Time<th>Event<th>Asset class<th>User${rows.join('')}</table></main>`;
}

export const told: Area = {
  rest: {
    'GET /told': (chosen: Choice, { world }) =>
      webPage('What analytics are told', listOfEvents(chosen, world)),
    'POST /told/events': ({ events = [] }: Batch) => ({ code: 200, events_ingested: events.length }),
    'POST /told/crashes': () => ({}),
    'POST /told/sessions': () => ({}),
    'POST /told/spans': () => ({}),
  },
};
