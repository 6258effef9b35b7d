import { vi } from 'vitest';

/** Changes what the backend answers to an operation, until the mocks are restored. */
export function spoil<T, V = unknown>(name: string, change: (answer: T, variables: V) => unknown) {
  const { fetch } = globalThis;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await fetch(address, options);
    if (!String(options?.body).includes(name)) return answer;
    const { data } = await answer.json();
    const { variables } = JSON.parse(String(options?.body));
    return Response.json({ data: { [name]: change(data[name], variables) } });
  });
}
