/**
 * The parameters of a route, declared beside its screen:
 * `declare module '@/core/navigation/routes' { interface Routes { TRADE: { symbol: string } } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Routes {}

/** Any text may name a route, since the server names them too; those with parameters are offered by the editor. */
export type RouteName = keyof Routes | (string & {});

/** What follows a route's name in a call: checked where the route declares its parameters. */
export type RouteParams<N extends RouteName> = [N] extends [keyof Routes]
  ? Partial<Routes[N]> extends Routes[N]
    ? [params?: Routes[N]]
    : [params: Routes[N]]
  : [params?: object];
