import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { rootState } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useSignInState } from '@/data/session/signInState';
import { useStore } from '@/data/store/useStore';
import { useServerPage } from '@/sdui/page/useServerPage';
import { HelpPage } from './HelpPage';

interface HelpParams {
  asset?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    CRYPTOCURRENCY: HelpParams & AnyRecord;
    SUPPORT: HelpParams & AnyRecord;
  }
}

/** The name of the screen below, which hints at what the user needs help with. */
function useScreenBelow(): string {
  const { key } = useRoute();
  const [name] = useState(() => {
    const routes = rootState()?.routes ?? [];
    return routes[routes.findIndex((route) => route.key === key) - 1]?.name ?? '';
  });
  return name;
}

const body = { horizontalPadding: 'sm', shimmerType: 'market', stickyHeaderIndex: 1 } as const;

/** Leaves out the last part of the page's body, which is for users who have not signed in. */
const forMembers = (nodes: readonly LayoutNode[]) =>
  nodes.map((node) =>
    node.type === 'viewHOC' ? { ...node, subComponents: node.subComponents?.slice(0, -1) } : node,
  );

/** The first page of the help centre. */
export function Support({ route: { params } }: ScreenProps<'CRYPTOCURRENCY' | 'SUPPORT'>) {
  const isSignedIn = useSignInState() === 'signedIn';
  const classes = useStore(({ authReducer }) => {
    const { isCryptoEnabled, isUSStockEnabled, isMutualFundsEnabled, isFixedDepositEnabled } =
      authReducer.authState;
    return { isCryptoEnabled, isUSStockEnabled, isMutualFundsEnabled, isFixedDepositEnabled };
  });
  const lastRoute = useScreenBelow();
  const page = useServerPage({
    document: GET_LAYOUT,
    variables: { pageName: 'Support', params: { ...classes, lastRoute } },
    tenant: 'lumeth',
  });
  return (
    <HelpPage page={page} asset={params?.asset} body={body} select={isSignedIn ? forMembers : undefined} />
  );
}
