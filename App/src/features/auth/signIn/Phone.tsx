import { useEffect, useState } from 'react';
import { store } from '@/data/store/store';
import { setUserPhoneNumber } from '@/data/store/user';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { phoneLayout } from './phoneLayout';

/** Where a signed-out user begins: the mobile number, and the terms where they are to be agreed to. */
export function Phone() {
  const [nodes] = useState(phoneLayout);
  useEffect(() => () => void store.dispatch(setUserPhoneNumber('')), []);
  return <LayoutNodes nodes={nodes} />;
}
