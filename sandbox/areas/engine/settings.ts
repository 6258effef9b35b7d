/*
 * Describes the settings as layout data: checkboxes for messages, what this device remembers, the
 * account at the broker, an update and a rating. Nothing runs here, as each control only names an
 * action and the state entry it works on. The keys in settingsState have to agree with those the
 * controls use, and a page that shows the sections needs both.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { button, fed, node, note } from '@/core/nodes';
import { all, choice, live, pill, pills, row, section, set, stored, strong, tile, toast } from '../../parts';

/**
 * The box above the group. It gets no onClick, so ticked disables it, and the group check of the
 * boxes below names it as their parent.
 */
const ANY = 'actions_group';
/**
 * Each key is a state entry and also a child id in the group check. A new way needs its own start
 * value in settingsState, where these keys are written out.
 */
const WAYS = { actions_switch_main: 'By email', actions_sms_main: 'By text message' };

/** A checkbox that is ticked while its entry is set. */
const ticked = (entry: string, label: string, onClick?: ActionRequest): TypedNode =>
  fed(
    'updateAttributes_main',
    node('checkBox', { label, labelVariant: 'title3', disabled: !onClick, actions: onClick && { onClick } }),
    { mapper: { isSelected: entry } },
  );

/**
 * Each box toggles its own entry before the group is checked, because the state of the group
 * depends on the new value.
 */
const messages = tile(
  ticked(ANY, 'Send me portfolio updates'),
  ...Object.entries(WAYS).map(([entry, label]) =>
    ticked(
      entry,
      label,
      all(
        { name: 'toggleBoolean', params: { stateIdentifier: entry } },
        {
          name: 'postFormControlChange',
          action: 'GROUP_CHECK',
          groupParentIds: [ANY],
          groupChildrenIds: Object.keys(WAYS),
        },
      ),
    ),
  ),
);

const event = (event_name: string) => ({ eventDetails: { event_name, component_name: 'Settings' } });
const KEPT = 'actions_kept';
/**
 * The shape of the keys depends on the type: adding takes pairs of key and value, removing takes
 * bare keys. The query comes after the change to the storage.
 */
const keep = (label: string, type: 'add' | 'remove', keys: unknown) =>
  pill(
    label,
    all(
      { name: 'handleAsyncStorage', type, keys },
      {
        name: 'callAPI',
        params: { queries: [{ name: 'getActionDevice', variables: { storageKeyIdentifiers: [KEPT] } }] },
      },
    ),
  );
const rows = tile(
  row(note('This device'), live(KEPT, { value: 'is new' })),
  pills(keep('Remember it', 'add', [[KEPT, 'Yes']]), keep('Forget it', 'remove', [KEPT])),
  row(note('Account at the broker'), stored('user.iePasswordStatus.status', { value: 'open' })),
  pills(
    pill('Lock it', { name: 'dispatch', reducerName: 'setIePasswordStatus', value: { status: 'locked' } }),
  ),
);

/**
 * One key ties three places together: the tile is shown by it, pressing Update passes it with
 * isVisible false, and settingsState starts it as true.
 */
const OUTDATED = 'actions_isOutdated';
const update = fed(
  'updateSubcomponent_main',
  tile(
    strong('A new version is here'),
    button(
      'Update',
      {
        name: 'handleInappUpdate',
        params: { ...event('Update pressed'), bottomsheetParams: { key: OUTDATED, isVisible: false } },
      },
      { size: 'medium' },
    ),
  ),
  { stateKey: OUTDATED, initialValue: true },
);

/**
 * A key serves as the id in the action and as the end of the state key that styles the pill, as in
 * "pills_fees". Renaming one changes both.
 */
const REASONS = { fees: 'Low fees', speed: 'Speed', help: 'Good help' };
const MOOD = 'actions_mood';
const rating = tile(
  note('How do you like the app?'),
  pills(
    ...['Much', 'Not much'].map((mood) =>
      choice(
        MOOD,
        mood,
        mood,
        all({ name: 'handleAssetPillClick', params: event('Mood') }, set({ [MOOD]: mood })),
      ),
    ),
  ),
  note('What do you like best?'),
  pills(
    ...Object.entries(REASONS).map(([id, label]) =>
      pill(
        label,
        { name: 'handleRatingPillClick', params: { id, key: 'actions_reasons' } },
        {
          variant: 'secondary',
          variantStateKey: `localState.componentState.state_tradefeeback_active_nps_pills_${id}`,
        },
      ),
    ),
  ),
);

export const settings: readonly TypedNode[] = [
  section('Messages', messages),
  section('Settings', rows),
  section('The app', update, rating),
  button(
    'Check for updates',
    all(
      { name: 'handleEvent', params: event('Looked for a version') },
      { name: 'showInAppUpdate' },
      toast('You have the latest version'),
    ),
    {
      variant: 'ghost',
    },
  ),
];

/**
 * The group starts unticked because both of its children do.
 */
export const settingsState = {
  actions_switch_main: false,
  actions_sms_main: false,
  [ANY]: false,
  [OUTDATED]: true,
  [MOOD]: '',
  actions_reasons: {},
};
