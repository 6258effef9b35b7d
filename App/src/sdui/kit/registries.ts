import type { DocumentNode } from 'graphql';
import type { LateFile } from '@/core/lateFile';
import type {
  ActionHandler,
  DataHook,
  Fragment,
  GlobalSheet,
  LayoutNode,
  Load,
  PageTraits,
} from '@/core/layout';
import type { AnyRecord } from '@/core/records';

const tables = {
  components: new Map<string, Load>(),
  actions: new Map<string, ActionHandler>(),
  hooks: new Map<string, DataHook>(),
  sheets: new Map<string, () => GlobalSheet>(),
  orders: new Map<string, DocumentNode>(),
  mutations: new Map<string, DocumentNode>(),
  changes: new Map<string, (params: AnyRecord) => void>(),
  pages: new Map<string, PageTraits>(),
  queryTenants: new Map<string, string>(),
  ownParts: new Map<string, true>(),
  preload: new Map<string, () => unknown>(),
  live: new Map<string, (userId: string | undefined) => void>(),
};
const kinds = Object.keys(tables) as (keyof typeof tables)[];

/** Fills the tables before the first render; a hot reload fills them anew. */
export function install(fragments: readonly Fragment[]) {
  for (const table of Object.values(tables)) table.clear();
  for (const fragment of fragments)
    for (const kind of kinds)
      for (const [name, entry] of Object.entries(fragment[kind] ?? {})) {
        if (tables[kind].has(name)) throw new Error(`two ${kind} named ${name}`);
        (tables[kind] as Map<string, unknown>).set(name, entry);
      }
}

export const findComponent = (type: unknown) => tables.components.get(type as string)?.();

/** Fetches the files of all widgets that the nodes name, so that nothing moves when a page is drawn. */
export async function fetchWidgets(nodes: readonly LayoutNode[]) {
  const files = new Set<LateFile<object>>();
  const look = (node: LayoutNode | null) => {
    const file = tables.components.get(node?.type as string)?.file;
    if (file && !file.content) files.add(file);
    if (Array.isArray(node?.subComponents)) node.subComponents.forEach(look);
  };
  nodes.forEach(look);
  await Promise.all([...files].map((file) => file.fetch()));
}

export const findAction = (name: unknown) => tables.actions.get(name as string);
export const findHook = (name: unknown) => tables.hooks.get(name as string);
export const findSheet = (name: unknown) => tables.sheets.get(name as string)?.();
export const findOrder = (name: unknown) => tables.orders.get(name as string);
export const findMutation = (name: unknown) => tables.mutations.get(name as string);
export const allPreloads = () => [...tables.preload.values()];
export const allLive = () => [...tables.live];
export const findChange = (name: unknown) => tables.changes.get(name as string);
export const findPage = (name: unknown) => tables.pages.get(name as string);
export const findQueryTenant = (name: unknown) => tables.queryTenants.get(name as string);
export const isOwnPart = (identifier: unknown) => tables.ownParts.has(identifier as string);
