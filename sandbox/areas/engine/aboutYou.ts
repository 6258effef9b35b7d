/*
 * Builds the "About you" part of a page from nodes that hold no logic of their own: their actions
 * name state entries, and `live` texts show what lands in those entries. A PAN and a date of birth
 * are validated into one-line verdicts, and nominees are typed into one entry and then moved to a
 * list. `aboutYouState` has to be merged into the page's initial state, so that the list and the
 * help sheet start from known values.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note } from '@/core/nodes';
import { all, live, pill, pills, row, section, set, sheet, tile } from '../../parts';

const input = (placeholder: string, actions: { onChange: ActionRequest; onBlur?: ActionRequest }) =>
  node('input', { placeholder, actions });
/** Checks what is typed, and writes the result into an entry. */
const checks = (validations: Record<string, unknown>, entry: string, fine: string, wrong: string) => {
  // `[entry]` is a computed key, so `tell('Thank you')` for `actions_pan` yields the identifiers
  // `{ actions_pan: 'Thank you' }`.
  const tell = (words: string) => ({
    name: 'updateComponentState',
    params: { identifiers: { [entry]: words } },
  });
  // Both outcomes write to the same entry, so a new verdict replaces the one before.
  return { validations, validationCallback: { success: tell(fine), failure: tell(wrong) } };
};

/**
 * This one name opens the sheet, identifies it and closes it.
 */
const PAN_HELP = 'actions_sheet';
const NOMINEE = 'actions_nominee_textInput_main';
const NOMINEES = 'actions_list';
const typed = (stateIdentifier: string) => ({ name: 'onInputChange', params: { stateIdentifier } }) as const;

const person = tile(
  input('PAN', {
    onChange: {
      name: 'applyFormValidations',
      ...checks({ pan_number: true }, 'actions_pan', 'Thank you', 'e.g. ABCDE1234F'),
    },
  }),
  row(
    live('actions_pan', { value: 'From your PAN card', variant: 'label2' }),
    pill('Where is it?', {
      name: 'closeKeyboardAndOpenBottomSheet',
      params: { stateIdentifiersToUpdate: { [PAN_HELP]: true } },
    }),
  ),
  input('Date of birth (31/12/1990)', {
    onChange: typed('actions_birth_textInput_main'),
    onBlur: {
      name: 'handleDateChange',
      params: checks(
        { less_than_date: 18 },
        'actions_age',
        'You can invest',
        'You must be 18 or older to invest',
      ),
    },
  }),
  live('actions_age', { variant: 'label2' }),
);

/**
 * "Add" creates the list item before it empties the input, because the item takes its name from
 * that same entry. The three texts read `actions_list.0.name` to `actions_list.2.name`, so a
 * fourth nominee is stored but not shown until an earlier one is removed.
 */
const nominees = tile(
  {
    ...fed('form_textInput_main', input('Name of a nominee', { onChange: typed(NOMINEE) })),
    stateIdentifier: NOMINEE,
  },
  ...[0, 1, 2].map((place) => live(`${NOMINEES}.${place}.name`)),
  pills(
    pill(
      'Add',
      all(
        {
          name: 'performArrayCRUD',
          params: { stateIdentifier: NOMINEES, action: 'CREATE', objectIdentifiers: { name: NOMINEE } },
        },
        set({ [NOMINEE]: { value: '', error: '' } }),
      ),
    ),
    pill('Remove the first', {
      name: 'performArrayCRUD',
      params: { stateIdentifier: NOMINEES, action: 'DELETE', idx: 0 },
    }),
  ),
);

const panHelp = sheet(
  PAN_HELP,
  'Where is my PAN?',
  note('It is printed on your PAN card, below your name.'),
  box({ pt: 'lg' }, button('Got it', { name: 'handleBottomSheet', stateIdentifier: PAN_HELP })),
);

/**
 * The sheet stands beside the section, not inside it, so it belongs at the top level of the page.
 */
export const aboutYou: readonly TypedNode[] = [section('About you', person, nominees), panHelp];

export const aboutYouState = {
  [NOMINEE]: { value: '', error: '' },
  [NOMINEES]: [],
  [PAN_HELP]: false,
  actions_pan: '',
  actions_age: '',
};
