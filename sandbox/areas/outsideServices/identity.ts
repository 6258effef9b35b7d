import { own } from '@/core/records';
import { type Answer, type Area, Content, Refusal, webPage } from '../../server/area';
import { comeBack, taskOf } from '../../world/errands';
import { look } from './look';

interface Way<End> {
  label: string;
  end: End;
  /** The parameter of this page's address that holds the address to go to. */
  to: string;
  /** The status that is added to that address. */
  status?: string;
}
export type AadhaarEnd = 'shared' | 'isAnother' | 'cancelled' | 'failed';
export type PictureEnd = 'taken' | 'isBlurred' | 'left';
/** How a selfie or a signature can end. */
export type TaskEnd = 'done' | 'cancelled' | 'failed';

const back = { to: 'redirect_url' };
const aadhaar: readonly Way<AadhaarEnd>[] = [
  { label: 'Share my Aadhaar', end: 'shared', status: 'success', ...back },
  { label: 'My PAN does not match', end: 'isAnother', status: 'success', ...back },
  { label: 'Cancel', end: 'cancelled', status: 'cancel', ...back },
  { label: 'Fail', end: 'failed', status: 'failure', ...back },
];
const task = (label: string): readonly Way<TaskEnd>[] => [
  { label, end: 'done', status: 'success', ...back },
  { label: 'Cancel', end: 'cancelled', status: 'cancel', ...back },
  { label: 'Fail', end: 'failed', status: 'failure', ...back },
];
const picture: readonly Way<PictureEnd>[] = [
  { label: 'Take the photo', end: 'taken', to: 'redirect_uri' },
  { label: 'A photo that is rejected', end: 'isBlurred', to: 'redirect_uri' },
  { label: 'Leave', end: 'left', to: 'exit_url' },
];

const badge = `<header><svg viewBox="0 0 28 28"><rect width="28" height="28" rx="8" fill="#0b7a5b"/>
<circle cx="14" cy="11" r="4" fill="#fff"/><path d="M6 22c0-4 3.5-6.5 8-6.5s8 2.5 8 6.5z" fill="#fff"/></svg>Demo Identity</header>`;
const page = (title: string, words: string, more = '') =>
  webPage(
    title,
    `${look}<main>${badge}<h1 class="words">${title}</h1><p>${words}</p>${more}</main>
<footer>In the sandbox, nobody looks at your documents.</footer>`,
  );

/** Leads to the address that the page was given, if it is one of the web and not a script. */
const leaving = ({ to, status = '' }: Way<string>) =>
  page(
    'One moment',
    'You can go back to Orvanta now.',
    `<script>
const given = new URLSearchParams(location.search).get('${to}') ?? '';
if (/^https?:/.test(given)) {
  const address = new URL(given);
  if ('${status}') address.searchParams.set('status', '${status}');
  location.replace(address);
}
</script>`,
  );

const asking =
  (ways: readonly Way<string>[], title: string, words: string): Answer =>
  ({ id = '', choice }: { id?: string; choice?: string }) => {
    if (taskOf(id) === undefined) throw new Refusal(404, 'This request does not exist');
    const way = ways.find(({ end }) => end === choice);
    if (way) {
      comeBack(id, way.end);
      return leaving(way);
    }
    const buttons = ways.map(
      ({ label, end }, i) =>
        `<button name="choice" value="${end}"${i ? '' : ' class="main"'}>${label}</button>`,
    );
    return page(title, words, `<form method="post" style="margin-top:24px">${buttons.join('')}</form>`);
  };
const share = asking(
  aadhaar,
  'Share your Aadhaar',
  'Orvanta receives your name, date of birth and address, but not your Aadhaar number.',
);
const tasks: Readonly<Record<string, Answer>> = {
  selfie: asking(task('Take the photo'), 'Take a selfie', 'Look at the camera. Your face must be well lit.'),
  signature: asking(
    task('Sign'),
    'Sign your forms',
    'You sign with your Aadhaar. It is as valid as a signature on paper.',
  ),
};
const carryOut: Answer = (args: { id?: string }, caller) =>
  (own(tasks, taskOf(args.id ?? '')) ?? share)(args as never, caller);
const take = asking(
  picture,
  'Take a photo',
  'Place your document on a dark surface, with all four corners visible.',
);

const arrived = page('One moment', 'Taking you back to Orvanta.');

/** A script that pages of the app load to start a request. It leads to the page that asks the user. */
const script = `{
  const { origin } = new URL(document.currentScript.src);
  window.Digio = class {
    constructor(options) { this.options = options; }
    init() {}
    submit(id) {
      const { redirect_url } = this.options;
      location.href = origin + '/digio/' + encodeURIComponent(id) + '?' + new URLSearchParams({ redirect_url });
    }
  };
}`;

/** The services that look at documents. They know no users: anybody with the address of a request can answer it. */
export const identity: Area = {
  rest: {
    'GET /digio.js': () => new Content('text/javascript; charset=utf-8', script),
    'GET /digio/*': carryOut,
    'POST /digio/*': carryOut,
    'GET /capture/*': take,
    'POST /capture/*': take,
    // where the app takes over again
    'GET /done': () => arrived,
    'GET /processing': () => arrived,
    'GET /halcyra-static-assets/assets/ov_stocks_white.jpg': () => arrived,
  },
};
