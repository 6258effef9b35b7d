import { type Account, Accounts } from './accounts';
import { Faults } from './faults';
import { forgetChanges } from './market';

/** One call that reached the sandbox. */
export interface Arrival {
  /** Root field of a GraphQL operation, or path of a REST call. */
  name: string;
  args: Readonly<Record<string, unknown>>;
  headers: Readonly<Record<string, unknown>>;
}

const ACCESS_SECONDS = 900;
const QUOTE_SECONDS = 30;

/** What becomes of a value that was not there, as a part of an address or as a whole text. */
const HOLE = /["/](undefined|NaN|\[object Object\])["/{]/;

/** What one running sandbox remembers. */
export class World {
  accounts = new Accounts();
  /** The users who have sent a request. */
  readonly visitors = new Set<Account>();
  /** Cloud documents that a test has put in place of the areas' own, by "collection/id". */
  readonly documents = new Map<string, unknown>();
  /** Remote parameters that a test has set, by name. */
  readonly parameters = new Map<string, string>();
  readonly faults = new Faults();
  /** What arrived, oldest first. */
  readonly requests: Arrival[] = [];
  /**
   * Which requests had other variables than they declare, a word such as "undefined" in place of a value, or came to the
   * wrong service. A reset keeps them: no test may miss them.
   */
  readonly misfits: string[] = [];
  /** Life of an access token. The app asks for a new one when two thirds of it have passed. */
  accessSeconds = ACCESS_SECONDS;
  /** For how long the price of an order holds. */
  quoteSeconds = QUOTE_SECONDS;
  /**
   * How answers differ from the usual ones. With a number, numbers are texts, texts of digits are numbers, and a tenth
   * of all fields is null; each number chooses other fields. With "noData" all operations but pages answer null, with
   * "nothing" these, too.
   */
  turned: number | 'noData' | 'nothing' | undefined;
  /** Cuts all sockets; the apps connect anew. */
  disconnect = (): void => {};

  constructor() {
    // all sandboxes of a process share the market, in which an earlier test may have changed prices
    forgetChanges();
  }

  record(arrival: Arrival): void {
    const { name, args } = arrival;
    if (HOLE.test(name + JSON.stringify(args))) this.misfits.push(`${name}: ${JSON.stringify(args)}`);
    this.requests.push(arrival);
    if (this.requests.length > 5000) this.requests.shift();
  }

  reset(accessSeconds = ACCESS_SECONDS): void {
    this.accessSeconds = accessSeconds;
    this.quoteSeconds = QUOTE_SECONDS;
    this.turned = undefined;
    this.accounts = new Accounts();
    this.visitors.clear();
    this.documents.clear();
    this.parameters.clear();
    this.faults.clear();
    forgetChanges();
    this.requests.length = 0;
    this.disconnect();
  }
}
