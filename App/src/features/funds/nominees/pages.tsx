import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useFlow } from '@/core/navigation/flow';
import { goBack, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused } from '@/core/react/focus';
import { GET_NOMINEE_FORM_LAYOUT, GET_NOMINEE_LIST_LAYOUT } from '@/data/catalogue/funds';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { FLOW } from '@/features/funds/account/flow';
import { log } from '@/features/funds/account/log';
import { usePageOwned } from '@/sdui/page/pageState';
import { ServerPage } from '@/sdui/page/ServerPage';
import { undoChanges } from './edit';
import type { NomineeData } from './submit';

interface AddParams extends NomineeData {
  /** Whether to add to the nominees named so far. Otherwise the list starts empty. */
  fromNomineeList?: boolean;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    MF_NOMINEE_ADD: AddParams;
    MF_NOMINEE_SCREEN: NomineeData;
  }
}

const flowOf = ({ isPayment }: NomineeData) => (isPayment ? 'trade' : FLOW);

const form = { shimmerType: 'manage_sip' } as const;

/** Adds somebody who is to inherit the user's funds. */
export function AddNominee({ route: { params = {} } }: ScreenProps<'MF_NOMINEE_ADD'>) {
  useFlow(flowOf(params));
  const begin = useEffectEvent(() => {
    if (!params.fromNomineeList) setEntries({ nomineeList: [] });
  });
  useLayoutEffect(() => begin(), []);
  const request = { document: GET_NOMINEE_FORM_LAYOUT, variables: { params } };
  return <ServerPage request={request} isWhole body={form} />;
}

/** The entries about editing the list. They are removed when the page closes. */
const owned = [
  'nomineeListEdit',
  'nomineeListDelete',
  'deleteNominee',
  'mfNomineeGoBack',
  'nomineePercentageBottomSheet',
];
const list = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  shimmerType: 'portfolio_transaction_history',
} as const;

/** The page with the list of nominees and their shares. */
export function NomineeList({ route: { params = {} } }: ScreenProps<'MF_NOMINEE_SCREEN'>) {
  useFlow(flowOf(params));
  usePageOwned(owned);
  useEffect(() => log('Nominee Details Page Opened'), []);
  const { named, isEditing, isLeaving } = useStore((_, entry) => ({
    named: entry('nomineeList'),
    isEditing: entry('nomineeListEdit') === true,
    isLeaving: entry('mfNomineeGoBack') === true,
  }));

  const leave = useEffectEvent(() => {
    setEntries({ mfNomineeGoBack: false });
    if (isEditing) undoChanges();
    else goBack();
  });
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);

  // with `isUpdate` there are nominees at the backend, even if the app has not loaded them
  const isEmpty = Array.isArray(named) ? !named.length : !params.isUpdate;
  const isFocused = useFocused();
  const addFirst = useEffectEvent(() => replace('MF_NOMINEE_ADD', { ...params, fromNomineeList: true }));
  useEffect(() => {
    if (isEmpty && isFocused) addFirst();
  }, [isEmpty, isFocused]);

  return (
    <>
      <BackGuard onBackHandler={isEditing ? undoChanges : undefined} />
      <ServerPage
        request={{
          document: GET_NOMINEE_LIST_LAYOUT,
          variables: { params: { data: params, list: named } },
          skip: isEmpty,
        }}
        body={list}
      />
    </>
  );
}
