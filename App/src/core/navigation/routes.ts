import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { Tenant } from '@/core/config/assetClasses';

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

/**
 * What the screen of a route receives: `ScreenProps<'TRADE'>`, or `ScreenProps<'KYC' | 'KYC_MAIN'>` for one of two. Links and the server open screens too, so that any
 * parameter may be missing.
 */
export interface ScreenProps<N extends keyof Routes> {
  route: { name?: N; params?: Partial<Routes[N]> };
}

/**
 * - signedOut: the phone number and its OTP are asked for
 * - newUser: signed in with a number that has no PIN yet
 * - locked: the PIN or biometrics are asked for
 */
export type SignInState = 'signedOut' | 'newUser' | 'locked' | 'signedIn';

export interface AppRoute {
  name: string;
  /** For a browser's tab. */
  title: string;
  /** `() => Home` for what the app begins with; for all others `screen('Trade')`, which comes when it is first shown. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
  getComponent: () => ComponentType<any>;
  options?: NativeStackNavigationOptions;
  /** The caller's parameters win. */
  initialParams?: object;
  /** "signedIn" when absent; the last two are parts of it, and tell whether the home shows all asset classes. */
  when?: SignInState | 'always' | 'superApp' | 'notSuperApp';
  /** In this state of the sign-in the app begins here. */
  first?: SignInState;
  /** The asset class to which the screen belongs, whatever its parameters say; see `areaOf`. */
  tenant?: Tenant;
  /**
   * The screen pays, orders or takes a step of a check as soon as it opens, so only the app itself may open it, never a
   * link.
   */
  isClosedToLinks?: true;
  /**
   * The page that opens in place of this one after a browser's reload, which loses what it has shown: there the user
   * finds out how it ended.
   */
  reopensAs?: string;
  /** The parameters of that page. */
  reopensWith?: object;
  /** Other such pages, by the parameter `asset`, which then stays in the address. */
  reopensByAsset?: Readonly<Record<string, { page: string; params: object }>>;
  /** The screen follows its parameters by itself: other ones are no reason to begin anew. */
  followsParams?: boolean;
}

interface Row<Name extends string, Params> extends AppRoute {
  name: Name;
  getComponent: () => ComponentType<{ route: { key: string; name: Name; params?: Params } }>;
  initialParams?: Params & object;
}

/**
 * A row of a route table. A screen that reads parameters must take the `ScreenProps` of this route, which therefore
 * declares them.
 */
export type RouteRow =
  { [N in keyof Routes]: Row<N, Partial<Routes[N]>> }[keyof Routes] | Row<string, unknown>;
