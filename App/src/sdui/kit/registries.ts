import type { DocumentNode } from 'graphql';
import type { LateFile } from '@/core/lateFile';
import type {
  ActionEntry,
  DataHook,
  Fragment,
  GlobalSheet,
  LayoutNode,
  Load,
  MutationWords,
  PageTraits,
} from '@/core/layout';
import type { AppRoute } from '@/core/navigation/routes';
import { type AnyRecord, own } from '@/core/records';
import type { Frame, Widget } from '@/design-system/frame/widget';
import { namesPattern, patternLibrary } from './patterns';

const tables = {
  components: new Map<string, Load>(),
  actions: new Map<string, ActionEntry>(),
  formulas: new Map<string, (value: unknown) => unknown>(),
  hooks: new Map<string, DataHook>(),
  sheets: new Map<string, () => GlobalSheet>(),
  orders: new Map<string, DocumentNode>(),
  mutations: new Map<string, DocumentNode>(),
  mutationWords: new Map<string, MutationWords>(),
  changes: new Map<string, (params: AnyRecord) => void>(),
  pages: new Map<string, PageTraits>(),
  queryTenants: new Map<string, string>(),
  ownParts: new Map<string, true>(),
  preload: new Map<string, () => unknown>(),
  live: new Map<string, (userId: string | undefined) => void>(),
};
const kinds = Object.keys(tables) as (keyof typeof tables)[];

let routes: readonly AppRoute[] = [];

/** Fills the tables before the first render; a hot reload fills them anew. */
export function install(fragments: readonly Fragment[]) {
  for (const table of Object.values(tables)) table.clear();
  routes = fragments.flatMap((fragment) => fragment.routes ?? []);
  for (const fragment of fragments)
    for (const kind of kinds)
      for (const [name, entry] of Object.entries(fragment[kind] ?? {})) {
        if (tables[kind].has(name)) throw new Error(`two ${kind} named ${name}`);
        (tables[kind] as Map<string, unknown>).set(name, entry);
      }
}

export const componentTypes = () => [...tables.components.keys()];
export const findComponent = (type: unknown) => tables.components.get(type as string)?.();

/**
 * The frame of a widget, which tells what the widget needs. A widget of a late file has none until the file is here.
 */
export function findFrame(type: unknown): Frame<AnyRecord> | undefined {
  const load = tables.components.get(type as string);
  const Widget = load?.file ? own((load.file.content ?? {}) as AnyRecord, type) : load?.();
  return (Widget as Partial<Widget<AnyRecord>> | undefined)?.frame;
}

/** The files that are still to be fetched before all of the nodes can be drawn and used. */
export function missingFiles(nodes: readonly LayoutNode[]) {
  const files = new Set<LateFile<object>>();
  const look = (node: LayoutNode) => {
    const file = tables.components.get(node?.type as string)?.file;
    if (file && !file.content) files.add(file);
    if (Array.isArray(node?.subComponents)) node.subComponents.forEach(look);
    const tabs = node?.attributes?.tabs;
    if (Array.isArray(tabs))
      for (const tab of tabs) if (Array.isArray(tab?.bodyItems)) tab.bodyItems.forEach(look);
  };
  nodes.forEach(look);
  // a field that had to wait for it would lose keys
  if (!patternLibrary.content && namesPattern(nodes)) files.add(patternLibrary);
  return [...files];
}

/** Fetches these files before a page is drawn, so that nothing on it moves later. */
export const fetchWidgets = (nodes: readonly LayoutNode[]) =>
  Promise.all(missingFiles(nodes).map((file) => file.fetch()));

export const allRoutes = () => routes;
export const findAction = (name: unknown) => tables.actions.get(name as string);
export const findFormula = (name: unknown) => tables.formulas.get(name as string);
export const findHook = (name: unknown) => tables.hooks.get(name as string);
export const findSheet = (name: unknown) => tables.sheets.get(name as string)?.();
export const findOrder = (name: unknown) => tables.orders.get(name as string);
export const findMutation = (name: unknown) => tables.mutations.get(name as string);
export const findMutationWords = (name: unknown) => tables.mutationWords.get(name as string);
export const allPreloads = () => [...tables.preload.values()];
export const allLive = () => [...tables.live];
export const findChange = (name: unknown) => tables.changes.get(name as string);
export const findPage = (name: unknown) => tables.pages.get(name as string);
export const findQueryTenant = (name: unknown) => tables.queryTenants.get(name as string);
export const isOwnPart = (identifier: unknown) => tables.ownParts.has(identifier as string);
