import type { DocumentNode } from 'graphql';
import type { ActionHandler, DataHook, Fragment, Load } from '@/core/layout';

const tables = {
  components: new Map<string, Load>(),
  actions: new Map<string, ActionHandler>(),
  hooks: new Map<string, DataHook>(),
  sheets: new Map<string, Load>(),
  orders: new Map<string, DocumentNode>(),
  mutations: new Map<string, DocumentNode>(),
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
export const findAction = (name: unknown) => tables.actions.get(name as string);
export const findHook = (name: unknown) => tables.hooks.get(name as string);
export const findSheet = (name: unknown) => tables.sheets.get(name as string)?.();
export const findOrder = (name: unknown) => tables.orders.get(name as string);
export const findMutation = (name: unknown) => tables.mutations.get(name as string);
