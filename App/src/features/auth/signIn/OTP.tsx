/*
 * Shows the server's OTP page, and an outline with a working keypad until it has loaded.
 */
import { useEffect } from 'react';
import { logEvent } from '@/core/telemetry/log';
import { OTP_LAYOUT } from '@/data/catalogue/auth';
import { put } from '@/data/store/put';
import { OtpOutline } from '@/features/auth/outlines';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

/** Asks for the OTP that was sent to the mobile number. */
export function OTP() {
  useEffect(() => {
    logEvent({ component_name: 'OTP Screen', event_name: 'Opened' });
    // Runs on leaving the screen, not when the outline gives way to the page, so digits typed
    // early survive the change.
    return () => {
      put('authReducer', { isResendBtn: false, otp: '' });
    };
  }, []);
  const page = useServerPage({ document: OTP_LAYOUT, variables: {} });
  return page.isLoading ? <OtpOutline /> : <PageView page={page} isWhole />;
}
