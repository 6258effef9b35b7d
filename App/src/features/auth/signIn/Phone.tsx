import { useEffect, useState } from 'react';
import { put } from '@/data/store/put';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { phoneLayout } from './phoneLayout';

/** Where a signed-out user begins: the mobile number, and the terms where they are to be agreed to. */
export function Phone() {
  const [nodes] = useState(phoneLayout);
  useEffect(() => () => put('user', { phoneNumber: '' }), []);
  return <LayoutNodes nodes={nodes} />;
}
