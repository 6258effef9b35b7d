import { failure, success } from '@/content/animations/outcomes';
import type { ActionParams, ActionRequest, AttributesOf, TypedNode } from '@/core/layout';
import { backArrow, box, button, fed, node, note, text } from '@/core/nodes';

// What the sandbox's pages share, beside the parts of `core/nodes.ts`.

// The names of the user's money and of what fills it up, as the app writes them on its own cards and pages.
export const CURRENT_BALANCE = 'Current Balance';
export const DEPOSIT = 'Deposit';

/** The address of a picture, which the sandbox draws. */
export const pictureAt = (origin: string, name: string) =>
  `${origin}/halcyra-static-assets/assets/${name}.png`;

export const strong = (words: string, look?: AttributesOf<'text'>) =>
  text(words, { variant: 'title3', weight: 700, ...look });

export const row = (...nodes: TypedNode[]) =>
  box({ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 }, ...nodes);
export const tile = (...nodes: TypedNode[]) =>
  box({ color: 'black01', radius: 'lg', p: 'sm', gap: 12 }, ...nodes);
export const line = (label: string, value: string) =>
  row(note(label), strong(value, { textAlign: 'right', flexShrink: 1 }));
export const section = (title: string, ...nodes: TypedNode[]) =>
  box({ gap: 12, mb: 'lg' }, text(title, { variant: 'header4', weight: 700 }), ...nodes);

const headerLook = { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56 } as const;
interface Invitation
  extends Pick<AttributesOf<'bannerCard'>, 'title' | 'description' | 'CTALabel' | 'color'> {
  picture: string;
  onClick: ActionRequest;
}
/** A card that invites to something. The whole card can be pressed, not only its button. */
export const invitationCard = (origin: string, { picture, onClick, ...words }: Invitation) =>
  node('bannerCard', {
    variant: 'secondary',
    color: 'lime_secondary05',
    image: pictureAt(origin, picture),
    actions: { onClick, onCTAClick: onClick },
    ...words,
  });

/** The look of a list of tiles that the user moves sideways. */
export const tileList = {
  variant: 'horizontal',
  itemWidth: 136,
  space: 'xs',
  spacingRight: 'sm',
  rightGradientColor: 'black1',
  mb: 'lg',
} as const;

/** The row at the top of a page: the way back, then the title. */
export const headerRow = (...nodes: readonly TypedNode[]) => box({ ...headerLook, px: 'sm' }, ...nodes);
/** The row at the top of a page, for a header that has its own padding. */
export const innerHeaderRow = (...nodes: readonly TypedNode[]) => box(headerLook, ...nodes);
const cross: TypedNode = {
  ...backArrow,
  attributes: { ...backArrow.attributes, name: 'close_white', accessibilityLabel: 'Close' },
};

type WholePage = { components: readonly TypedNode[]; pageAttributes: Readonly<Record<string, unknown>> };

const headed = (head: TypedNode, nodes: readonly TypedNode[]): WholePage => ({
  pageAttributes: { stickyHeaderIndex: 1, topPadding: 'xs' },
  components: [head, ...nodes],
});

/** A page with a back arrow and a title, which stay in place. The content scrolls, with 16 pixels at both sides. */
export const page = (title: string, ...nodes: readonly TypedNode[]): WholePage =>
  pictured(title, [], ...nodes);
/** A page with a back arrow, pictures and a title at the top. */
export const pictured = (
  title: string,
  pictures: readonly TypedNode[],
  ...nodes: readonly TypedNode[]
): WholePage =>
  headed(
    headerRow(backArrow, ...pictures, text(title, { variant: 'title1', weight: 700, renderAs: 'h1' })),
    nodes,
  );
/** A page with the result of something. There is no way back from it, so a cross closes it. */
export const lastPage = (...nodes: readonly TypedNode[]): WholePage => headed(headerRow(cross), nodes);
/** Adds a part to a page that stays at its lower edge. */
export const withFooter = ({ pageAttributes, components }: WholePage, footer: TypedNode): WholePage => ({
  pageAttributes: { ...pageAttributes, stickyFooterIndex: 1 },
  components: [...components, footer],
});

/** The end of a flow. The sign and the title are where they are after a trade. */
const ended = (sign: TypedNode, title: string, nodes: readonly TypedNode[]) =>
  box(
    { alignItems: 'center', gap: 12, pb: 'sm' },
    box({ height: 176, alignItems: 'center' }, sign),
    text(title, { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1' }),
    ...nodes,
  );
const moving = (source: object) =>
  node('rnLottie', {
    lottieParams: {
      source,
      autoPlay: true,
      loop: false,
      style: { width: 180, height: 201, marginTop: -24 },
    },
  });
/** A page for a result: success, or failure. */
export const outcome = (title: string, ...nodes: TypedNode[]) => ended(moving(success), title, nodes);
export const failed = (title: string, ...nodes: TypedNode[]) => ended(moving(failure), title, nodes);
/** A result that is neither good nor bad, such as one that is still open. */
export const undecided = (title: string, ...nodes: TypedNode[]) =>
  ended(box({ pt: 'lg' }, node('icon', { name: 'pending_orange', size: 'xxl' })), title, nodes);
/** Shown until the content arrives. */
export const placeholder = (height: number) => node('shimmer', { style: { height, borderRadius: 16 } });

/** Shown until the figures of a card arrive. It is as high as the card that is given, which nobody sees. */
export const outline = (card: TypedNode) => node('shimmer', { style: { borderRadius: 12 } }, card);

/** A text that follows the store. */
export const stored = (path: string, look?: AttributesOf<'realtimeText'>) =>
  node('realtimeText', { stateKey: path, variant: 'title3', weight: 700, ...look });
/** A text that follows an entry of the component state. */
export const live = (entry: string, look?: AttributesOf<'realtimeText'>) =>
  stored(`localState.componentState.${entry}`, look);

/** Gives a node a fixed name. Nodes that come, go or change places need one. */
export const keyed = (uid: string, node: TypedNode): TypedNode => ({ ...node, uid });

/** A pill's own fill equals that of a tile in the dark theme, where it would look like plain text. */
const pillBgColor = { dark: '#282b39' };
export const pill = (label: string, onClick: ActionRequest, look?: AttributesOf<'pills'>) =>
  node('pills', { label, variant: 'quaternary', pillBgColor, ...look, actions: { onClick } });

export const pills = (...nodes: TypedNode[]) =>
  box({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }, ...nodes);

/** A row of a list that opens something. */
export const link = (icon: string, title: string, onClick: ActionRequest) =>
  box(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      height: 32,
      accessibilityLabel: title,
      actions: { onClick },
    },
    node('icon', { name: `${icon}_white`, size: 'sm' }),
    box({ flex: 1 }, strong(title)),
    node('icon', { name: 'right_triangle_arrow_grey', size: 'xs' }),
  );

/** Opens the form by which users write to the support. */
export const toWriting: ActionRequest = { name: 'openZendeskChat', params: {} };
/** Stands on each page that asks the user to write to us. */
export const writeToUs = link('edit', 'Write to us', toWriting);

/** The possible answers to a question, from their words by value. */
export const answers = (words: Readonly<Record<string, string>>) =>
  Object.entries(words).map(([value, label]) => ({ value, label }));

/** Questions of new users. A press opens the answer. */
export const questions = (title: string, answers: Readonly<Record<string, string>>) =>
  section(
    title,
    ...Object.entries(answers).map(([question, answer]) =>
      node(
        'collapsibleCard',
        { headerIndex: 1, isChildrenFluid: true, cardProps: { radius: 'lg' } },
        strong(question),
        box({ px: 'sm', pb: 'sm' }, note(answer)),
      ),
    ),
  );

/** The top of a page on which the user pays: the amount, and a line about it. */
export const payable = (amount: string, words: string): readonly TypedNode[] => [
  text(amount, { variant: 'header2', weight: 800, textAlign: 'center', mt: 'lg' }),
  note(words, { textAlign: 'center', mb: 'lg' }),
];

/** For layouts that name the event by themselves. */
export const event = (name: string) => ({ name, tenant: 'crypto', lmProperties: {}, properties: {} });

/**
 * Leads to a page of the app. All pages of the route DYNAMIC look alike to `goToPage`, which would go back to one that
 * lies further down.
 */
export const open = (page: string, params: ActionParams = {}): ActionRequest => ({
  name: page === 'DYNAMIC' ? 'push' : 'goToPage',
  page,
  params,
});

/** Opens the orders that are over. The page for one asset class and that for all know their tab by different names. */
export const finished = { activeTab: 'history', categoryKey: 'History' } as const;

/** Writes entries of the component state. */
export const set = (identifiers: Record<string, unknown>) =>
  ({ name: 'updateComponentState', identifiers }) as const satisfies ActionRequest;

/** Several actions, one after the other. */
export const all = (...actions: readonly ActionRequest[]): ActionRequest => ({
  name: 'executeMultiOperations',
  params: actions.map(({ name, ...params }) => ({ name, params })) as never,
});

/** What a user reads before they place another order, while nobody knows how this one has ended. */
export const orderSent = (page: string, params: ActionParams, title = 'Go to Orders') => ({
  title: 'Your last order was sent',
  words: 'Please check your orders before you place another one.',
  look: { title, page, params },
});

export const toast = (message: string, toastType = 'positive') =>
  ({ name: 'handleShowToast', params: { toastType, message } }) as const;

/** A field for rupees, inside a tile. */
export const amountField = (look: AttributesOf<'input'>) =>
  node('input', {
    type: 'number',
    prefix: '₹',
    isStyled: false,
    isBorder: true,
    fontSize: 'lg',
    placeholder: 'Amount',
    ...look,
  });
/** A field for an amount, which it keeps in an entry and checks. */
export const checkedAmount = (
  entry: string,
  validations: Readonly<Record<string, unknown>>,
  { prefix = '₹', precision = 2, placeholder = 'Amount' } = {},
): TypedNode => ({
  ...fed(
    'form_textInput_main',
    amountField({
      prefix,
      precision,
      placeholder,
      isValueFormatted: true,
      actions: {
        onChange: {
          name: 'onInputChangeV2',
          params: {
            inputType: 'number',
            stateIdentifier: entry,
            shouldNotUseAvoidKeyboardInput: true,
            currencyFormatting: { currency: 'INR', precision },
            validations,
          },
        },
      },
    }),
  ),
  stateIdentifier: entry,
});
/** Sets attributes by the amount in an entry, and by the highest allowed amount in another one. */
export const byAmount = (entry: string, node: TypedNode, most: string, expressions: Record<string, string>) =>
  fed('customExpression_main', node, {
    isExpression: true,
    isDeepStateCalc: true,
    allowFalsy: true,
    expressionParams: ['amount', 'most'],
    expressionCalcParams: [entry, most],
    expressions,
  });
const IS_FINE = `(!amount.error && parseFloat(amount.value || amount) > 0
  && !(parseFloat(amount.value || amount) > parseFloat(most)))`;

/** Keeps a button off until the entry has an amount without an error. */
export const whenAmountIsFine = (entry: string, { attributes, ...node }: TypedNode, most = '') =>
  byAmount(entry, { ...node, attributes: { ...attributes, disabled: true } }, most, {
    disabled: `!${IS_FINE}`,
  });

/**
 * Shows the rupees that an expression gives, as the text of a part or as the title of a button. The part's own words
 * stand until they are known.
 */
export const calculated = (
  { attributes, ...part }: TypedNode,
  expression: string,
  more: Readonly<Partial<Record<'prefix' | 'componentStateKey', string>>> = {},
) =>
  fed('expression_main', {
    ...part,
    attributes: {
      ...attributes,
      ...more,
      expression,
      expressionKey: part.type === 'button' ? 'title' : 'text',
      applyFormatting: true,
      currencyFormatter: true,
    },
  });

/** A button whose title ends with the amount in the entry. */
export const naming = (entry: string, title: string, onClick: ActionRequest, look?: AttributesOf<'button'>) =>
  calculated(button(title, onClick, look), `parseFloat("${entry}_exp")`, { prefix: `${title} ` });
/** A button that spends the amount in the entry. Its title shows the amount once that is fine. */
export const spending = (
  entry: string,
  title: string,
  onClick: ActionRequest,
  look?: AttributesOf<'button'>,
): readonly TypedNode[] => [
  byAmount(entry, button(title, onClick, { ...look, disabled: true }), '', { isHide: IS_FINE }),
  byAmount(entry, box({ isHide: true }, naming(entry, title, onClick, look)), '', { isHide: `!${IS_FINE}` }),
];

/** A pill that is selected while the entry has this value. A press sets it, unless another action is given. */
export const choice = (
  entry: string,
  value: unknown,
  label = String(value),
  onClick: ActionRequest = set({ [entry]: value }),
) =>
  fed(
    'math_expression_main',
    pill(label, onClick, {
      variant: 'secondary',
      operation: 'equal',
      identifiers: { value: entry, compareToValue: value },
      success: { isActive: true },
      failure: { isActive: false },
    }),
  );

/** Shows parts while the entry has this value. */
export const when = (entry: string, value: unknown, ...nodes: TypedNode[]) =>
  fed(
    'math_expression_main',
    node(
      'fragment',
      {
        operation: 'equal',
        identifiers: { value: entry, compareToValue: value },
        success: { isHide: false },
        failure: { isHide: true },
      },
      ...nodes,
    ),
  );

export const initialState = (
  entries: Record<string, unknown>,
  more?: Pick<AttributesOf<'reduxInitialState'>, 'queryType'>,
) =>
  node('reduxInitialState', {
    allStates: Object.keys(entries).map((key) => key.replace(/_main$/, '')),
    initialState: entries,
    ...more,
  });

/** Writes what a feed reports into an entry of the component state. */
export const feedInto = (entry: string, feed: string, assetSymbols: string | readonly string[] = []) =>
  fed('attachDynamicSubscriptionV2_main', node('fragment'), {
    subscriptionQuery: feed,
    subscriptionParams: { identifiers: { stateKey: entry, assetSymbols } },
  });

/** A sheet that is open while its entry is set. */
export const sheet = (entry: string, title: string, ...nodes: TypedNode[]) =>
  fed(
    'math_expression_main',
    node(
      'bottomSheet',
      { updateProps: { isVisible: entry }, actions: { onClose: set({ [entry]: false }) } },
      text(title, { variant: 'header3', weight: 700, mb: 'sm' }),
      ...nodes,
    ),
  );

/** A sheet that explains something, and a button that closes it. */
export const notice = (title: string, words: string, close: string): readonly TypedNode[] => [
  text(title, { variant: 'header3', weight: 800, textAlign: 'center' }),
  note(words, { textAlign: 'center', mt: 'xs', mb: 'lg' }),
  button(close, { name: 'closeBottomSheet' }),
];
