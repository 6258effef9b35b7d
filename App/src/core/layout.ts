import type { DocumentNode } from 'graphql';
import type { ComponentType } from 'react';
import type { Tenant } from './config/assetClasses';
import type { LateFile } from './lateFile';
import type { AppRoute } from './navigation/routes';
import type { AnyRecord } from './records';

/** Values as they come in an answer of the server: never changed in place. */
export type Json = null | boolean | number | string | readonly Json[] | JsonRecord;
export interface JsonRecord {
  readonly [key: string]: Json | undefined;
}

/** The analytics event that a node or an action carries. */
export interface EventDetails {
  event_name?: string;
  screen_name?: string;
  component_name?: string;
  /** `type` "amplitude" keeps a property out of the other services. */
  event_properties?: Record<string, { type?: string; value?: Json }>;
  user_properties?: Record<string, { value?: Json }>;
  /** For each property a path into the component state, which is read when the event is logged. */
  state_identifiers?: Record<string, string>;
  isAmplitudeOnly?: boolean;
  tenant?: string;
}

/** The parameters that many actions know. */
type CommonParams = {
  eventDetails?: EventDetails;
  hapticReference?: Json;
  stateIdentifiers?: Record<string, string | { stateKey: string; mapperKey: string }>;
  stateIdentifiersToUpdate?: JsonRecord;
};

/** What the user reads of something that was sent or done already. */
export interface Told {
  title: string;
  words: string;
  /** The page on which the user can see it, and the title of the button that leads there. */
  look?: { title: string; page: string; params?: AnyRecord };
}

/** Texts for the ends of a mutation: it was refused, nobody knows whether it was done, or it was done after all. */
export interface MutationWords extends Readonly<Record<'refused' | 'unconfirmed' | 'done', string>> {
  /** For a user who loads the app again, so that they do not send it a second time. */
  sent?: Told;
}

export interface ActionParams extends CommonParams {
  stateUpdates?: JsonRecord;
  callback?: unknown;
  readonly [own: string]: unknown;
}

export interface ActionDescriptor {
  /** A function only in layouts that are built in code: it gets what the widget reports. */
  name?: string | ((reported?: unknown) => unknown);
  page?: string;
  tenant?: string;
  eventDetails?: EventDetails;
  params?: ActionParams;
  /** Binds the action to an order or another server operation. */
  queryMutationParams?: {
    isQueryMutation?: string;
    queryMutationName?: string;
    queryMutationVariables?: JsonRecord;
    showToaster?: boolean;
    loadingCallback?: (step: 'init' | 'success' | 'error') => void;
    /** What the user reads if they load the app again before the order is answered. */
    sent?: Told;
  };
  readonly [own: string]: unknown;
}

interface CommonAttributes {
  isHide?: boolean;
  text?: Json;
  loadingJSON?: LayoutNode;
  attributesOnly?: boolean;
  onLoadEvent?: EventDetails;
}
export interface NodeAttributes extends CommonAttributes {
  actions?: Record<string, ActionDescriptor>;
  readonly [property: string]: unknown;
}
/** The attributes that data hooks read from their node. Each hook declares its own, in its file. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface HookAttributes {}

/** One widget of a page, as the server describes it. Immutable: a changed node is a new node. */
export interface LayoutNode {
  type?: string;
  uid?: string;
  componentIdentifier?: string;
  attributes?: NodeAttributes;
  subComponents?: readonly LayoutNode[];
  eventDetails?: EventDetails;
  dataFetchType?: 'DYNAMIC' | 'REALTIME';
  nestedRealtime?: boolean;
  hookType?: 'DYNAMIC';
  hookIdentifier?: string;
  dataFetchDetails?: {
    query?: string;
    subscriptionQuery?: string;
    params?: JsonRecord;
    context?: { tenant?: string };
    readonly [hookKey: string]: unknown;
  };
  stateIdentifier?: string;
  stateType?: 'array';
  index?: number;
  attributesIdentifier?: string;
  unSelectedProps?: JsonRecord;
  inputChangeHookIdentifier?: string;
  updateStateIdentifier?: readonly { stateName: string; attributesMap: string }[];
}

/** The node with some of its attributes changed. */
export const withAttributes = (node: LayoutNode, attributes: AnyRecord): LayoutNode => ({
  ...node,
  attributes: { ...node.attributes, ...attributes },
});

/**
 * An action that a layout or an answer can name. It gets the record that names it: `params` is always there, and `Own`
 * types the fields that layouts write beside it. Then come what the widget reports and the screen's callback. An action
 * throws when it fails; its caller reports that.
 */
export type Action<Params = unknown, Own = unknown> = (
  request: { page?: string; eventDetails?: EventDetails; params: CommonParams & Params } & Own,
  reported?: unknown,
  callback?: (params: unknown) => void,
) => unknown;

// biome-ignore lint/suspicious/noExplicitAny: a layout supplies the parameters
type AnyAction = Action<any, any>;

/**
 * How an action is registered. The `eventDetails` of its request are logged as it starts; `logs: false` is for an
 * action that does so itself, or logs nothing.
 */
export type ActionEntry =
  | AnyAction
  | {
      run: AnyAction;
      logs?: false;
      /**
       * Also runs when an answer asks for it after the user has left the screen. It must finish the work or tell of it,
       * and open no page.
       */
      outlasts?: true;
    };

/** Feeds a node with data, as its `dataFetchDetails` say. When it returns nothing, the node is shown as it is. */
// biome-ignore lint/suspicious/noExplicitAny: a layout supplies the details
export type DataHook<Details = any> = (
  node: LayoutNode & { dataFetchDetails?: Details },
  route: JsonRecord,
  refresh: boolean,
  isFocused?: boolean,
) => { itemData: LayoutNode | null; loading?: boolean } | undefined;

/** Loads a widget's file when a layout first names it. */
export interface Load {
  // biome-ignore lint/suspicious/noExplicitAny: a layout supplies the properties
  (): ComponentType<any>;
  /** The file that has to be fetched first; see `later`. */
  file?: LateFile<object>;
}

/** A component for the sheet above every page. */
// biome-ignore lint/suspicious/noExplicitAny: whoever opens it supplies the properties
export type GlobalSheet = ComponentType<any> & {
  /** Only the back key closes it. */
  keepOpenOnOverlayClick?: true;
  /** It shows data that must be in the store before it opens, so a layout cannot open it by its name alone. */
  needsRequest?: true;
};

/** What is special about a page that the backend describes. */
export interface PageTraits {
  /**
   * The tenant that is asked for the page, whatever the route says. An empty text stands for the backend of all asset
   * classes.
   */
  tenant?: string | ((route: AnyRecord) => string);
  /** The key under which another screen has stored the page's layout on the device beforehand, if one does that. */
  prefetched?: (route: AnyRecord) => string | undefined;
  /** Draws the nodes in groups of `size`, with `wait` milliseconds between them. */
  steps?: { size: number; wait: number };
  stickyFooterIndex?: number;
}

/** What one folder adds to the app, by the names that layouts use. */
export interface Fragment {
  /** Screens. A name may stand in several rows, for different users. */
  routes?: readonly AppRoute[];
  /** Layout types. */
  components?: Record<string, Load>;
  actions?: Record<string, ActionEntry>;
  /** Functions that a layout can name to have an attribute computed. */
  formulas?: Record<string, (value: unknown) => unknown>;
  /** Data hooks. */
  hooks?: Record<string, DataHook>;
  /** Components for the sheet above every page. */
  sheets?: Record<string, () => GlobalSheet>;
  /** Operations that a button sends by itself, telling the user how it went. */
  orders?: Record<string, DocumentNode>;
  /** Operations that the action "callMutation" sends. */
  mutations?: Record<string, DocumentNode>;
  /**
   * Texts for such a mutation, in place of the usual ones. One that has them always brings an answer: an empty one does
   * not tell that it was done.
   */
  mutationWords?: Record<string, MutationWords>;
  /**
   * Functions that run when the action "toggleBoolean" switches the entry of that name, or "dispatch" sends it a value.
   */
  changes?: Record<string, (params: AnyRecord) => void>;
  /** Pages by name. "IE_*" stands for all whose names begin so, unless the route names a tenant. */
  pages?: Record<string, PageTraits>;
  /** The tenant that a node's own query goes to, by the query's name, whatever the layout says. */
  queryTenants?: Record<string, string>;
  /** Identifiers of nodes that a widget finds among its children and draws by itself. */
  ownParts?: Record<string, true>;
  /** What is loaded as soon as the user is known: while the PIN is still typed, and again after it. */
  preload?: Record<string, () => unknown>;
  /** Hooks that keep the folder's data up to date for as long as the user is signed in. */
  live?: Record<string, (userId: string | undefined) => void>;
}
export const fragment = <const F extends Fragment>(entries: F) => entries;

/** The folders of an area whose screens all belong to one asset class. */
export const areaOf = <const F extends readonly Fragment[]>(tenant: Tenant, fragments: F) =>
  fragments.map(({ routes, ...others }) => ({
    ...others,
    ...(routes && { routes: routes.map((route) => ({ ...route, tenant })) }),
  })) as unknown as F;

type Names<F extends readonly Fragment[], K extends keyof Fragment> = F[number] extends infer X
  ? X extends { [k in K]: infer T }
    ? keyof T & string
    : never
  : never;
/** The request that each action takes, by the action's name. */
export type Actions<F extends readonly Fragment[]> = {
  [K in Names<F, 'actions'>]: RequestOf<Extract<F[number], Having<'actions', K>>['actions'][K]>;
};
type RequestOf<A> = A extends { run: infer R }
  ? RequestOf<R>
  : A extends (...given: infer G) => unknown
    ? G extends readonly [infer Request, ...unknown[]]
      ? Request
      : { params: CommonParams }
    : never;
/** The properties of every widget, by layout type. */
export type Widgets<F extends readonly Fragment[]> = {
  [K in Names<F, 'components'>]: PropsOf<Extract<F[number], Having<'components', K>>['components'][K]>;
};
/** The `dataFetchDetails` that each data hook takes, by the hook's name. */
export type Hooks<F extends readonly Fragment[]> = {
  [K in Names<F, 'hooks'>]: Extract<F[number], Having<'hooks', K>>['hooks'][K] extends DataHook<infer D>
    ? D
    : never;
};
type Having<T extends string, K extends string> = { [t in T]: { [k in K]: unknown } };
type PropsOf<L> = L extends () => (props: infer P) => unknown ? P : AnyRecord;

/** The app's list of fragments fills this in, so that every layer may name what exists without importing it. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Registry {}
type Known = Registry extends { components: infer W } ? W : Record<string, AnyRecord>;
export type ComponentKey = keyof Known & string;
type KnownActions = Registry extends { actions: infer A } ? A : Record<string, AnyRecord>;
export type ActionName = keyof KnownActions & string;
type KnownHooks = Registry extends { hooks: infer H } ? H : Record<string, AnyRecord>;
export type HookName = keyof KnownHooks & string;
export type DetailsFor<H extends HookName> = KnownHooks[H];

/** What may stand beside the name of any action. */
interface Beside extends Pick<ActionDescriptor, 'eventDetails' | 'page' | 'queryMutationParams' | 'tenant'> {
  /** Entries of a form, which its button sends along. */
  stateIdentifier?: readonly string[];
}
type Asked<R> = { [K in keyof R]?: K extends 'params' ? Partial<R[K]> : R[K] };
type Requests = {
  [N in ActionName]: { name: N } & Asked<KnownActions[N]> & Omit<Beside, keyof KnownActions[N]>;
};
/** The request of an action in a layout that is written in code. There, `name` may also be a function. */
export type ActionRequest =
  Requests[ActionName] | { name: Exclude<ActionDescriptor['name'], string | undefined> };

type Handler = (...reported: never[]) => unknown;
/** The properties that a layout can set: `onError` and `theme` are up to the engine. */
type Own<W> = Omit<W, 'onError' | 'theme'>;
type Handlers<P> = { [K in keyof P as NonNullable<P[K]> extends Handler ? K : never]?: ActionRequest };
type Values<P> = { [K in keyof P as NonNullable<P[K]> extends Handler ? never : K]?: P[K] };
/** What a node of that type can carry: the properties of its widget, and what every node may have. */
export type AttributesOf<K extends ComponentKey> = Values<Own<Known[K]>> &
  Omit<CommonAttributes & HookAttributes, keyof Known[K]> & { actions?: Handlers<Own<Known[K]>> };

/** A node of a layout in code: a built-in page, a sample, a page of the sandbox. `core/nodes.ts` makes them. */
export interface TypedNode extends LayoutNode {
  type: ComponentKey;
  hookIdentifier?: HookName;
  attributes?: NodeAttributes & { actions?: Record<string, ActionRequest> };
  subComponents?: readonly TypedNode[];
}
