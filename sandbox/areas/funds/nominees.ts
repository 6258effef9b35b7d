/*
 * Builds the two pages on which a user names who inherits their funds: a form that adds a nominee,
 * and a list in which people and shares can be changed. Nominees on record become list entries
 * with an id. The list page draws its cards from such entries and writes the same entries to the
 * store under `nomineeList`, so both start out equal. Its button for another nominee opens the
 * form with `fromNomineeList`, which makes the form leave out the skip button and the suggestion
 * from deposits. The order pad for funds fills the store with the same two helpers.
 */
import { readDate } from '@/core/dates';
import type { ActionParams, TypedNode } from '@/core/layout';
import { backArrow, box, button, fed, node, note, text } from '@/core/nodes';
import {
  all,
  headerRow,
  keyed,
  link,
  open,
  pill,
  row,
  set,
  strong,
  tile,
  when,
  withFooter,
} from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { depositorOf } from '../../world/depositors';
import { identityOf } from '../../world/identity';
import { nomineesOf, type SentNominee } from '../../world/nominees';
import { called, sheetChange } from './mandateParts';

interface Listed extends SentNominee {
  /**
   * The place in the list as text, so the first nominee on record has '0'. It is counted anew
   * whenever the record is read, so it can't serve as a lasting key. The card is keyed by it, and
   * the cross icon carries it, too.
   */
  id: string;
}

/** Writes the nominees to the store. */
export const nomineeState = (nomineeList: readonly Listed[], more: object): TypedNode => ({
  type: 'reduxInitialState',
  attributes: { allStates: ['nomineeList'], initialState: { nomineeList }, ...more },
});

/** The nominees on record, in the fields that the app expects. */
export const listedNominees = (account: Account): readonly Listed[] =>
  nomineesOf(account).map((nominee, i) => ({ ...nominee, id: String(i) }));

/**
 * The value is the label in capitals, such as 'SON' for 'Son', so a further relationship needs
 * just its label here.
 */
const relation = ['Son', 'Daughter', 'Spouse', 'Father', 'Mother', 'Other'].map((label) => ({
  label,
  value: label.toUpperCase(),
}));

/** Goes on to an account for funds without a nominee. */
const skip = pill('Not now', {
  name: 'callAPI',
  params: {
    queries: [{ name: 'skipNominee', type: 'mutation', variables: {}, context: { tenant: 'MUTUAL_FUNDS' } }],
  },
});

/** Offers whom the user has already named for their deposits. */
function fromDeposits(account: Account, nomineeParams: ActionParams): readonly TypedNode[] {
  // A depositor without a nominee gives an empty object, and the missing first name then ends the
  // function on the next line.
  const { first_name, last_name, dob = '', nominee_relationship = '' } = depositorOf(account).nominee ?? {};
  // The suggestion claims the full 100% and the id '0', so it fits only an account that has no
  // nominee for funds yet.
  if (!first_name || nomineesOf(account).length) return [];
  // An empty last name would leave a space at the end, which `trim` removes.
  const name = `${first_name} ${last_name}`.trim();
  const nominee: Listed = {
    id: '0',
    name,
    percentage: 100,
    relationship: nominee_relationship,
    dob: readDate(dob).format('YYYY-MM-DD'),
  };
  const nomineeList = [nominee];
  // The new list goes to the store and also into the params of the next page. It comes after the
  // spread, so it wins over a list that was already in `nomineeParams`.
  const add = all(set({ nomineeList }), {
    name: 'replacePage',
    page: 'MF_NOMINEE_SCREEN',
    params: { ...nomineeParams, nomineeList },
  });
  return [
    box(
      { px: 'sm', pb: 'sm' },
      tile(
        row(
          box({ flex: 1 }, strong(name), note('Your nominee for deposits')),
          pill('Add', add, { textAccessLabel: `Add ${name}` }),
        ),
      ),
    ),
  ];
}

function form({ params = {} }: { params?: ActionParams }, caller: Caller): PageAnswer {
  // The flag matters to this page alone. Taken out here, it doesn't travel on with `nomineeParams`
  // to the form node or the next page.
  const { fromNomineeList, ...nomineeParams } = params;
  const account = signedIn(caller);
  // Skipping is for a user whose nominee step is still 'NOT_STARTED' and who didn't come from the
  // list.
  const maySkip = !fromNomineeList && identityOf(account).funds.nominee === 'NOT_STARTED';
  return [
    headerRow(
      backArrow,
      box({ flex: 1 }, text('Add a nominee', { variant: 'title1', weight: 700, renderAs: 'h1' })),
      ...(maySkip ? [skip] : []),
    ),
    ...(fromNomineeList ? [] : fromDeposits(account, nomineeParams)),
    node('addNomineeForm', {
      relation,
      nomineeParams,
      nomineeLabel: 'Nominee’s name',
      nomineePlaceholder: 'First and last name',
      relationshipTitle: 'Relationship',
      birthTitle: 'Date of birth',
      minorMessage: 'Your nominee is under 18, so please add a guardian.',
      nomineeGuardianTitle: 'Guardian’s name',
      nomineeGuardianPlaceholder: 'First and last name',
      guardianTitle: 'Relationship with nominee',
      addButtonLabel: 'Add',
    }),
  ];
}

/**
 * The Edit pill, the Done button and the percentage form share these texts, so a change here
 * reaches the three of them.
 */
const errorMessage = ['A share cannot be 0%', 'Left to share:', 'Too much by'];

/**
 * Without a guardian the note is empty, but the named nodes around it stay in the card.
 */
const guardian = ({ guardian_name: name = '', guardian_relationship: relation }: SentNominee) =>
  fed(
    'nomineeGuardianCard_main',
    box({}, called('nomineeGaurdianHr_main', note(name && `Guardian: ${name}, ${relation?.toLowerCase()}`))),
  );

/**
 * Passed straight to `map`, which also hands over the place and the whole list. With two nominees,
 * the second has "2." before the name, while a single one has no number. The cross sits beside the
 * tile and depends on the state `nomineeListEdit`.
 */
const card = (nominee: Listed, place: number, { length }: readonly Listed[]): TypedNode =>
  keyed(
    nominee.id,
    box(
      { flexDirection: 'row', alignItems: 'center', mb: 'sm' },
      fed(
        'nomineeCardContainer',
        tile(
          // their shares are entered by number
          row(
            strong(length > 1 ? `${place + 1}. ${nominee.name}` : nominee.name),
            strong(`${nominee.percentage}%`),
          ),
          note(`${nominee.relationship}, born on ${readDate(nominee.dob).format('DD/MM/YYYY')}`),
          guardian(nominee),
        ),
      ),
      when(
        'nomineeListEdit',
        true,
        fed(
          'nomineeDeleteContainer',
          box(
            { flex: 1, alignItems: 'center', py: 'sm', accessibilityLabel: `Remove ${nominee.name}` },
            called('nomineeCrossIcon', node('icon', { name: 'close_white', size: 'xs', id: nominee.id })),
          ),
        ),
      ),
    ),
  );

/**
 * Both buttons of the sheet make the same change of state, and the flag alone tells removing from
 * keeping.
 */
const removal = (removeNominee: boolean) => sheetChange('openNomineeDetailsBotttomSheet', { removeNominee });

/**
 * Built once when the module loads and shared by the answers to different users, so nothing about
 * an account may go in here.
 */
const sheets: readonly TypedNode[] = [
  fed(
    'mfNomineeRemoveBottomSheet',
    node(
      'bottomSheet',
      {},
      text('Remove this nominee?', { variant: 'header3', weight: 700, mb: 'xs' }),
      note('You can undo this with the back arrow until you save.', { mb: 'lg' }),
      box(
        { gap: 8 },
        button('Remove', removal(true), { variant: 'secondary' }),
        button('Keep', removal(false)),
      ),
    ),
  ),
  fed(
    'mfNomineePercentageBottomSheet',
    node(
      'bottomSheet',
      {},
      node('nomineePercentageForm', {
        title: 'Who gets how much?',
        inputTitle: 'Share in percent of nominee',
        errorMessage,
      }),
    ),
  ),
];

interface Asked {
  /**
   * `data` is handed on to the form and to the submit action. `list` takes the place of the
   * record.
   */
  params?: { data?: ActionParams; list?: readonly Listed[] };
}

function list({ params = {} }: Asked, caller: Caller): PageAnswer {
  // A list in the request wins over the nominees on record. An empty one is kept as well, since
  // the default only replaces `undefined`.
  const { data = {}, list = listedNominees(signedIn(caller)) } = params;
  const title = headerRow(
    called(
      'nomineeDetailsBack',
      node('icon', { name: 'left_arrow_white', accessibilityLabel: 'Back', isPadding: true }),
    ),
    box({ flex: 1 }, text('Your nominees', { variant: 'title1', weight: 700, renderAs: 'h1' })),
    called(
      'editPill_main',
      node('pills', {
        label: 'Edit',
        labelSave: 'Save',
        variant: 'secondary',
        actions: { onClick: { name: 'editNomineeDetails', params: { errorMessage } } },
      }),
    ),
  );
  // `fromNomineeList` is written after the spread, so `data` can't override it.
  const buttons = box(
    { gap: 8 },
    called(
      'buttonAnotherNominee_main',
      button('Add another', open('MF_NOMINEE_ADD', { ...data, fromNomineeList: true }), {
        variant: 'secondary',
      }),
    ),
    called(
      'buttonDone_main',
      button('Done', { name: 'submitNomineeDetails', params: { errorMessage, data } }),
    ),
  );
  // The page shows this from two nominees on, because a single one has nobody to share with.
  const shares = tile(link('mutual_funds', 'Change the shares', sheetChange('openPercentageBottomSheet')));
  return withFooter(
    {
      pageAttributes: { stickyHeaderIndex: 1, topPadding: 'xs' },
      components: [
        fed('mfNomineeHeader', title),
        note('They inherit your funds.', { mb: 'sm' }),
        ...list.map(card),
        ...(list.length > 1 ? [shares] : []),
        ...sheets,
        nomineeState(list, { queryType: 'cache' }),
      ],
    },
    fed('mfNomineeBottomButtons', buttons),
  );
}

/** The people who get a user's funds after their death. */
export const nominees: Area = {
  pages: { getNomineeFormLayout: form, getNomineeListLayout: list },
};
