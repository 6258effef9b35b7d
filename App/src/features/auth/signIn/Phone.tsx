import { useEffect, useState } from 'react';
import { put } from '@/data/store/put';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { returnToOtp } from './awaitedOtp';
import { phoneLayout } from './phoneLayout';

/**
 * The first page of a signed-out user. It asks for the mobile number, and for consent to the terms if that is missing.
 */
export function Phone() {
  const [nodes] = useState(phoneLayout);
  useEffect(() => {
    returnToOtp();
    return () => put('user', { phoneNumber: '' });
  }, []);
  return <LayoutNodes nodes={nodes} />;
}
