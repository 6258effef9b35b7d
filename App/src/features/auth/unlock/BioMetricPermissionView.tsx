import type { ReactNode } from 'react';
import { BIOMETRIC_PERMISSION_LAYOUT } from '@/data/catalogue/auth';
import { BiometricOutline } from '@/features/auth/outlines';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

/**
 * Asks whether the user wants to unlock by finger or face from now on. If the question cannot be loaded, the PIN page
 * shows instead.
 */
export function BioMetricPermissionView({ pinPage }: { pinPage: ReactNode }) {
  const page = useServerPage({ document: BIOMETRIC_PERMISSION_LAYOUT, variables: {} });
  if (page.isLoading) return <BiometricOutline />;
  return page.hasFailed ? pinPage : <PageView page={page} isWhole />;
}
