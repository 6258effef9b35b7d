import { useRef } from 'react';
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { navigatePop, push } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { readPath } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { DigioPage } from '@/features/shared/identity/DigioPage';
import { digioProgressCheck } from '@/features/shared/identity/requests';
import { useHealthCheck } from '@/features/shared/identity/useHealthCheck';
import { type NextAction, runAction } from '@/sdui/kit/runAction';
import { configOf, type TaskConfig } from './tasks';

interface TaskParams {
  kid?: string;
  token?: string;
  /** The id by which the service knows the user. Without it, their phone number is used. */
  customerId?: string;
  /** Such as "INDIAN_STOCKS". */
  asset?: string;
  /** Such as "selfie_kyc_sdk". */
  currentTask?: string;
  /** The actions to run once the task is done. */
  callback?: { success?: readonly NextAction[] };
  /** Shows a button that skips the task, except in production. */
  showSkipDigioButton?: boolean;
  digioConfig?: Partial<TaskConfig>;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    DIGIO: TaskParams;
  }
}

/** One of the tasks that open an account for an asset class: an Aadhaar, a selfie, a signature. */
export function TaskPage({ route: { params = {} } }: ScreenProps<'DIGIO'>) {
  const { kid, token, asset, currentTask = '' } = params;
  const config = configOf(asset, params.digioConfig);
  const isProduction = calculatedENV('DIGIO_ENV') === 'production';
  const leave = () => leaveWebPage(navigatePop, () => runAction('goToPage', config.redirect_route));
  useHealthCheck(leave, isProduction);

  const isOver = useRef(false);
  const end = (status: string) => {
    const next = params.callback?.success ?? [];
    if (status === 'success' && next.length && !isOver.current) {
      isOver.current = true;
      return runAction('executeMultiOperations', { params: next });
    }
    if (isOver.current || status === 'success' || status === 'cancel') return leave();
    // `push`, because the page beneath may have the same name
    const { page, params: about } = config.error_route;
    return leaveWebPage(navigatePop, () => push(page, about));
  };
  return (
    <DigioPage
      title={String(readPath(config, `${currentTask}.pageTitle`) ?? '')}
      redirect={config.redirect_url}
      logo={config.logo_url}
      customer={params.customerId}
      open={async () => ({ id: kid, token })}
      onEnd={end}
      onLeave={() => {
        leave();
        return digioProgressCheck();
      }}
    >
      {params.showSkipDigioButton && !isProduction && (
        <View style={{ paddingHorizontal: 16, paddingBottom: 16 }}>
          <Button title="Skip Digio" variant="secondary" isButtonFluid onClick={() => end('success')} />
        </View>
      )}
    </DigioPage>
  );
}
