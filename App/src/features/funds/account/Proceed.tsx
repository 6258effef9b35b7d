import { useMemo, useState } from 'react';
import { withAttributes } from '@/core/layout';
import { useFlow } from '@/core/navigation/flow';
import { goBack, navigate, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/react/focus';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { IS_KRA_CHECK, MF_KYC_STATES, MF_WAITING_LAYOUT } from '@/data/catalogue/funds';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { Button } from '@/design-system/basics/Button';
import { Message } from '@/design-system/basics/Message';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { thisScreen } from '@/sdui/kit/thisScreen';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { FLOW } from './flow';
import { nextStep } from './nextStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    MF_PROCEED: AnyRecord;
  }
}

/** Why there is no next step: the agency that registers investors has blocked the user, or somebody else has to act. */
type Halt = 'blocked' | 'waiting';

/** Opens the page of the next step in place of this one, or answers why there is none. */
async function proceed(params: AnyRecord): Promise<Halt | undefined> {
  const screen = thisScreen();
  try {
    if ((await ask(IS_KRA_CHECK)) === 'BLOCKED') return 'blocked';
    const status = await ask(MF_KYC_STATES);
    if (!isRecord(status)) throw new Error('no answer tells how far the account is');
    put('user', { MFKYCData: status });
    const page = nextStep(status);
    if (!page) return 'waiting';
    if (!screen.isInFront()) return undefined;
    if (page === 'MF_ADDITIONAL_DETAILS')
      replace('GENERIC_LOADING_SCREEN', { ...params, redirectionPage: page, loadingType: 'matdev' });
    else replace(page, {});
    return undefined;
  } catch (error) {
    if (!isOver(error) && screen.isInFront()) navigate('MF_ERROR');
    throw error;
  }
}

const request = { document: MF_WAITING_LAYOUT, variables: {} };
const body = { shimmerType: 'home' } as const;
const nothing = {};

/** Tells what an account for mutual funds asks for, and leads to the next step. */
export function Proceed({ route: { params = nothing } }: ScreenProps<'MF_PROCEED'>) {
  useFlow(FLOW);
  const page = useServerPage(request);
  useOnReturn(() => page.refresh('changed'));
  const [halt, setHalt] = useState<Halt>();
  const patches = useMemo<Patches>(
    () => ({
      mutual_fund_next_button_main: (button) =>
        withAttributes(button, {
          actions: undefined,
          onClick: async () => setHalt(await proceed(params)),
        }),
    }),
    [params],
  );

  const read = (path: string) => String(readPath(page.answer, `bottomSheetData.${path}`) ?? '');
  const isBlocked = halt === 'blocked';
  const words = isBlocked ? 'bottomSheet2' : 'bottomSheet1';
  const close = () => setHalt(undefined);
  const leave = () => {
    close();
    if (isBlocked) navigate('SUPPORT');
    else goBack();
  };
  return (
    <>
      <PageView page={page} patches={patches} body={body} />
      <BottomSheet
        isVisible={halt !== undefined}
        onClose={isBlocked ? undefined : close}
        accessibilityLabel={read('bottomSheet1.text1')}
      >
        <Message picture={null} title={read('bottomSheet1.text1')} words={read(`${words}.text2`)}>
          {/* the only way out for a user who is blocked, so it must be there whatever the backend sends */}
          <Button
            title={read(`${words}.buttonText1`) || (isBlocked ? 'Get help' : 'Go back')}
            isButtonFluid
            onClick={leave}
          />
        </Message>
      </BottomSheet>
    </>
  );
}
