import type { ActionHandler, DataHook, Fragment, Load } from '@/core/layout';

const tables = {
  components: new Map<string, Load>(),
  actions: new Map<string, ActionHandler>(),
  hooks: new Map<string, DataHook>(),
};

/** Fills the tables before the first render; a hot reload fills them anew. */
export function install(fragments: readonly Fragment[]) {
  for (const table of Object.values(tables)) table.clear();
  for (const fragment of fragments)
    for (const kind of ['components', 'actions', 'hooks'] as const)
      for (const [name, entry] of Object.entries(fragment[kind] ?? {})) {
        if (tables[kind].has(name)) throw new Error(`two ${kind} named ${name}`);
        (tables[kind] as Map<string, unknown>).set(name, entry);
      }
}

export const findComponent = (type: unknown) => tables.components.get(type as string)?.();
export const findAction = (name: unknown) => tables.actions.get(name as string);
export const findHook = (name: unknown) => tables.hooks.get(name as string);
