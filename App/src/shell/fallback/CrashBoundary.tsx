import { Component, type ErrorInfo, type ReactNode } from 'react';
import { calculatedENV } from '@/core/config/settings';
import { handleError } from '@/core/telemetry/errors';
import { commonlog } from '@/core/telemetry/log';
import { Image } from '@/design-system/basics/Image';
import { restart } from '@/shell/start/restart';
import { FallbackPage, SORRY } from './FallbackPage';

/** Shows an apology in place of the app when drawing it has failed. Only a restart helps then. */
export class CrashBoundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }
  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const text = error instanceof Error && error.message ? error.message : String(error);
    commonlog('Crash Screen Shown', { error: text, errorStack: componentStack });
    handleError(error);
  }
  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <FallbackPage
        picture={
          <Image
            src={`${calculatedENV('ASSET_URL')}/assets/something_went_wrong_white.png`}
            width={200}
            sameForLight={false}
          />
        }
        title="Something Went Wrong"
        text={SORRY}
        onRetry={restart}
      />
    );
  }
}
