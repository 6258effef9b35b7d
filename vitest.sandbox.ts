import { availableParallelism } from 'node:os';
import { tsImport } from 'tsx/esm/api';

/** A sandbox for each test process, so that one test's faults never reach another. */
export default async function setup() {
  // loaded past Vite, whose package resolution would bring a second copy of graphql
  const { start } = (await tsImport(
    './sandbox/server/main.ts',
    import.meta.url,
  )) as typeof import('./sandbox/server/main');
  const servers = await Promise.all(Array.from({ length: availableParallelism() }, () => start(0)));
  process.env.SANDBOXES = servers.map(({ port }) => `http://127.0.0.1:${port}`).join();
  return async () => {
    await Promise.all(servers.map((server) => server.close()));
  };
}
