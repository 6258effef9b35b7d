/*
 * Draws the gallery's sample layouts through the installed registries and checks the widgets in
 * bulk: each type needs a sample, has to draw something unless listed as unseen, must read numbers
 * given as texts and must survive wrong values. `groups` is the shared input, and the helpers walk
 * it to collect types, open boxes or make altered copies. Widgets are fetched before samples are
 * drawn, so that rendering finds them loaded. Tests that spy on the console or set the clock undo
 * this when they finish, since the next ones use the same globals.
 */
import { render } from '@testing-library/react';
import { Component, isValidElement, type ReactNode } from 'react';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import type { LayoutNode, TypedNode } from '@/core/layout';
import { type AnyRecord, isRecord, mapRecord, writePath } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { Boundary, EnvironmentContext } from '@/design-system/frame/widget';
import { renderNode } from '@/sdui/core/renderNode';
import { componentTypes, fetchWidgets, findComponent } from '@/sdui/kit/registries';
import { installRegistries } from '@/shell/registries';
import { signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { groups } from './Gallery';

vi.mock('./sampleFiles', () => import('@/testing/sampleFiles'));
// Both mocks leave a canvas, which PICTURES lists, so a sample made of an animation or a video
// still counts as seen.
vi.mock('@/core/platform/Animation', () => ({ Animation: () => <canvas /> }));
vi.mock('@/core/platform/Video', () => ({ Video: () => <canvas /> }));
// Keeps the rest of the module and sends custom events to console.error, where the spy of a test
// records them as complaints.
vi.mock('@/core/telemetry/monitoring', async (original) => ({
  ...(await original<object>()),
  recordCustomEvent: (...event: unknown[]) => console.error(...event),
}));

beforeAll(installRegistries);
beforeAll(signInForTest);

/**
 * Layout types that draw nothing in their own place: they keep state or a gap, log, wait for the backend, or open above
 * the page.
 */
const unseen = [
  'appRedirectionCard',
  'appendStateToRedux',
  'bottomSheet',
  'cryptoBytesCarousel',
  'dynamicBankHandler',
  'footerComponent',
  'homeQuiz',
  'loadPageEvent',
  'marginView',
  'pageCallBackActions',
  'portfolioHackingComp',
  'profileAnalysisPieChartItem',
  'reduxInitialState',
  'resolveStateExpressions',
  'setReduxComponentState',
  'spacingView',
  'toast',
  'upiBottomSheet',
  'usStockFeedbackLoop',
];

/** The types of all nodes in a layout, also of those that lie among attributes. */
function typesIn(value: unknown): string[] {
  // Walks every value, not just child lists: {type: 'a', attributes: {icon: {type: 'b'}}} gives
  // ['a', 'b'].
  if (Array.isArray(value)) return value.flatMap(typesIn);
  if (!isRecord(value)) return [];
  const inside = Object.values(value).flatMap(typesIn);
  return typeof value.type === 'string' ? [value.type, ...inside] : inside;
}

test('every layout type has a sample', () => {
  // Compares components rather than names, so types that resolve to the same component need only
  // one sample between them.
  const shown = new Set(typesIn(Object.values(groups).map(({ nodes }) => nodes)).map(findComponent));
  const without = componentTypes().filter(
    (type) => !shown.has(findComponent(type)) && !unseen.includes(type),
  );
  expect(without).toEqual([]);
});

/** The samples alone, without the boxes that arrange them. */
const samplesIn = (node: TypedNode): readonly TypedNode[] =>
  node.type === 'cardContainer' && node.subComponents?.length && !node.attributes?.actions
    ? node.subComponents.flatMap(samplesIn)
    : [node];

const PICTURES = 'canvas, iframe, img, input, svg, textarea, video';
/** Whether a view without content can be seen, such as a line or a dot. */
function isPainted(view: Element) {
  const { backgroundColor, backgroundImage, borderTopWidth, borderBottomWidth } = getComputedStyle(view);
  // No fill can be written in three ways here: unset, the keyword, or black with an alpha of 0.
  const isFilled = !['', 'transparent', 'rgba(0, 0, 0, 0)'].includes(backgroundColor);
  // parseFloat gives NaN for an empty width, and NaN > 0 is false, so a border that is not set
  // counts as no line.
  const hasLine = Number.parseFloat(borderTopWidth) + Number.parseFloat(borderBottomWidth) > 0;
  return isFilled || hasLine || !['', 'none'].includes(backgroundImage);
}
const isSeen = (sample: Element) =>
  sample.textContent !== '' ||
  sample.querySelector(PICTURES) !== null ||
  [...sample.querySelectorAll('*')].some(isPainted);

test.each(Object.entries(groups))(
  'in the group %s no widget fails, lacks a property or draws nothing',
  async (_, { nodes, state }) => {
    await fetchWidgets(nodes);
    setEntries(state);
    // This spy also serves as `report` in the environment below, so what the widgets report and
    // what reaches the console end up in one list.
    const complaint = vi.spyOn(console, 'error').mockReturnValue();
    onTestFinished(() => complaint.mockRestore());
    // Boxes are opened so that each sample gets a div of its own. A cardContainer with actions
    // stays whole and is checked as a sample itself.
    const samples = nodes.flatMap(samplesIn);
    const { container } = render(
      <Connected>
        <EnvironmentContext value={{ theme: 'dark', report: complaint }}>
          {samples.map((node, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never move
            <div key={i}>{renderNode(node, i)}</div>
          ))}
        </EnvironmentContext>
      </Connected>,
    );
    expect(complaint.mock.calls).toEqual([]);
    // Sample i is looked up as child i of the container. This holds only while each sample has
    // exactly one div and Connected adds no element around them.
    const empty = samples.filter(({ type }, i) => !unseen.includes(type) && !isSeen(container.children[i]!));
    expect(empty).toEqual([]);
  },
);

/** Leaves out React elements and animated values, which samples hold, too. */
const isData = (value: unknown): value is AnyRecord =>
  isRecord(value) &&
  !isValidElement(value) &&
  Object.values(value).every((each) => typeof each !== 'function');

/** The same layout, in which all numbers among the attributes are written as texts. */
function writtenAsTexts(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(writtenAsTexts);
  // React elements and animated values are handed on as the same objects and not walked, because a
  // plain copy would lose what makes them work.
  if (!isData(value)) return value;
  // A number becomes a text where it is a direct value of an `attributes` record: {size: 12} turns
  // into {size: '12'}. Other values are walked for further layouts inside them.
  const attributes = mapRecord(value.attributes, (each) =>
    typeof each === 'number' ? String(each) : writtenAsTexts(each),
  );
  // `attributes` is spread last, to replace the copy that mapRecord has made of the same field
  // with its direct numbers unchanged.
  return { ...mapRecord(value, writtenAsTexts), ...(isRecord(value.attributes) && { attributes }) };
}

/** What differs each time a sample is drawn: generated names, and how far a shimmer has come. */
const PASSING = /_r_\w+_|rea-css-\d+|animation-delay: [^;]+/g;
/**
 * Returns one piece of markup for each sample, in the order given, so that two runs can be
 * compared index by index.
 */
function drawn(samples: readonly LayoutNode[]) {
  const { container, unmount } = render(
    <Connected>
      {samples.map((node, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <div key={i}>{renderNode(node, i)}</div>
      ))}
    </Connected>,
  );
  const pages = Array.from(container.children, ({ innerHTML }) => innerHTML.replace(PASSING, ''));
  // The markup is already held as strings. Left mounted, these samples would keep running their
  // effects during the next drawing.
  unmount();
  return pages;
}

test.each(Object.entries(groups))(
  'in the group %s numbers written as texts change nothing',
  async (_, { nodes, state }) => {
    await fetchWidgets(nodes);
    setEntries(state);
    // some samples count the seconds
    vi.setSystemTime(Date.now());
    onTestFinished(() => void vi.useRealTimers());
    const samples = nodes.flatMap(samplesIn);
    const usual = drawn(samples);
    const other = drawn(writtenAsTexts(samples) as LayoutNode[]);
    // Collects the samples whose markup differs, so a failure shows the layouts concerned.
    expect(samples.filter((_, i) => usual[i] !== other[i])).toEqual([]);
  },
);

/** All copies of the record in which one value is wrong, at any depth. */
function* changedOnce(record: AnyRecord, wrong: unknown): Generator<AnyRecord> {
  for (const [name, value] of Object.entries(record)) {
    // With null, {type: 'a', attributes: {n: 1}} yields three copies: one with type null, one with
    // attributes null, and one in which only n is null. Each copy is a new object, so the shared
    // samples stay as they are.
    yield { ...record, [name]: wrong };
    // `with` returns a copy of the array, so one item is wrong at a time and the sample keeps its
    // own array.
    if (Array.isArray(value)) for (const i of value.keys()) yield { ...record, [name]: value.with(i, wrong) };
    if (isData(value)) for (const changed of changedOnce(value, wrong)) yield { ...record, [name]: changed };
  }
}

/** For each layout type a node with all the attributes that samples have for it. */
function fullest(value: unknown, found: Record<string, LayoutNode> = {}) {
  // `found` is handed down and filled in place, so all levels of the recursion collect into the
  // same record.
  if (Array.isArray(value)) for (const each of value) fullest(each, found);
  if (!isData(value)) return found;
  const { type, attributes } = value as LayoutNode;
  // Where two samples set the same attribute, the later one wins: {a: 1} followed by {a: 3, b: 2}
  // merges into {a: 3, b: 2}. A type without a component is left out, but its contents are still
  // walked.
  if (type && findComponent(type))
    found[type] = { ...found[type], ...value, attributes: { ...found[type]?.attributes, ...attributes } };
  for (const each of Object.values(value)) fullest(each, found);
  return found;
}

/**
 * Catches what one altered node throws while React renders it, tells `onLoss` and draws nothing in
 * its place. With a Page around each copy, one failure does not take the others along.
 */
class Page extends Component<{ onLoss: () => void; children: ReactNode }> {
  override state = { isLost: false };
  static getDerivedStateFromError = () => ({ isLost: true });
  override componentDidCatch = () => this.props.onLoss();
  override render = () => (this.state.isLost ? null : this.props.children);
}

test('an empty or wrong value never breaks the page', async () => {
  const all = Object.values(groups).flatMap(({ nodes }) => nodes);
  await fetchWidgets(all);
  // replaces the boundaries around nodes, so that only errors outside of them count
  vi.spyOn(Boundary.prototype, 'render').mockReturnValue(null);
  vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  // Holds the altered nodes themselves, so a failure shows which wrong value broke the page.
  const lost: unknown[] = [];
  for (const node of Object.values(fullest(all)))
    for (const wrong of [null, 'text', {}]) {
      const pages = Array.from(changedOnce(node as AnyRecord, wrong), (changed, i) => {
        // renderNode has to run inside a component below Page. Called directly here, it would
        // throw into the test, where no error boundary can catch it.
        const Drawn = () => renderNode(changed, i);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never move
          <Page key={i} onLoss={() => lost.push(changed)}>
            <Drawn />
          </Page>
        );
      });
      render(<Connected>{pages}</Connected>).unmount();
    }
  expect(lost).toEqual([]);
});

// the user cannot go on without them
test.each([
  ['additionalDetailsFDForm', 'buttonCTATitle'],
  ['bankDetails', 'addPayeeCard.image'],
  ['bankDetails', 'beneficiaryCard.footerText'],
  ['bankDetails', 'payeeDetailsButton'],
  ['buyFDForm', 'buttonCTATitle'],
  ['createPriceAlertsForm', 'buttonCTA'],
  ['filterDynamic', 'title'],
  ['mfAddionalForm', 'mothersName'],
  ['mfbankForm', 'bankVerifySheet'],
  ['nomineeDetailsForm', 'buttonCTATitle'],
  ['tradeForm', 'buttonCTA'],
  ['tradeFormLimit', 'amountDetails'],
  ['usConfirmBankDetails', 'primaryButton'],
  ['usConfirmBankDetails', 'title'],
  ['usStockTradeFormLimit', 'amountDetails'],
  ['withdrawButton', 'title'],
])('%s keeps its buttons without %s', async (type, caption) => {
  const all = Object.values(groups).flatMap(({ nodes }) => nodes);
  await fetchWidgets(all);
  const node = fullest(all)[type]!;
  // Unmounts before returning, because the queries search the whole document and the next count
  // would include these buttons.
  const buttonsOf = (shown: LayoutNode) => {
    const { queryAllByRole, unmount } = render(<Connected>{renderNode(shown, type)}</Connected>);
    const { length } = queryAllByRole('button');
    unmount();
    return length;
  };
  const usual = buttonsOf(node);
  // Without this check, a node that shows no button even when complete would pass, as 0 equals 0.
  expect(usual).toBeGreaterThan(0);
  // A dotted caption names a nested value: `addPayeeCard.image` clears
  // attributes.addPayeeCard.image. The number of buttons must stay the same, whatever is written
  // on them.
  expect(buttonsOf(writePath(node, `attributes.${caption}`, undefined))).toBe(usual);
});
