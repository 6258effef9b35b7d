import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { box, button, note, text } from '@/core/nodes';
import { type AnyRecord, isRecord } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { STAKING_FEEDBACK } from '@/data/catalogue/trading';
import { NotSent, Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { LoaderLottie } from '@/design-system/basics/lotties';
import { Text } from '@/design-system/basics/Text';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { holdingsHaveChanged } from '@/features/trading/freeCoins';
import { fetchWidgets } from '@/sdui/kit/registries';
import { tellDone, tellFailure, tellLateOutcome } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { useLayoutNodes } from '@/sdui/page/LayoutNodes';
import { readPage } from '@/sdui/page/readPage';
import { leaveStaking, useStakingFlow } from './flow';

/** By what the user has confirmed: however often its page is drawn, it is sent once. */
const stakes = new WeakMap<AnyRecord, Promise<readonly LayoutNode[]>>();

async function lock(data: AnyRecord) {
  const page = readPage(await send(STAKING_FEEDBACK, { data }));
  await fetchWidgets(page?.nodes ?? []);
  return page?.nodes.length ? page.nodes : pending;
}

function stake(data: AnyRecord) {
  const known = stakes.get(data) ?? lock(data);
  stakes.set(data, known);
  return known;
}

/** In place of the backend's own page. */
const told = (title: string, words: string): readonly LayoutNode[] => [
  box(
    { alignItems: 'center', gap: 12, pt: 'xxxl' },
    text(title, { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1' }),
    note(words, { textAlign: 'center' }),
  ),
  button('Done', { name: leaveStaking }),
];

const pending = told(
  'Your stake is pending',
  'We could not confirm it yet. Please look at what you have locked before you try again.',
);

const NOTHING = 'Nothing is locked';

const words = {
  refused: 'Your stake was refused, and nothing is locked',
  unconfirmed: 'We could not confirm your stake. Please look at what you have locked before you try again',
  // the answer is a page, and only its reader learns how it went
  done: 'We have an answer about your stake. Please look at what you have locked',
};

function explain(error: unknown) {
  if (error instanceof NotSent) return told(NOTHING, 'You seem to be offline.');
  // it may have been locked before, which only the backend's words tell
  if (error instanceof Refused)
    return error.message
      ? told('Your stake was refused', error.message)
      : told(NOTHING, 'Please try again later.');
  return pending;
}

const Waiting = () => (
  <View style={{ alignItems: 'center', gap: 24, paddingTop: 64 }}>
    <Text variant="header3" weight={800} textAlign="center" renderAs="h1">
      Locking your coins
    </Text>
    <LoaderLottie />
  </View>
);

/** Locks what the user has confirmed, and tells how that went. */
export function StakingFeedback({ route }: { route: { params?: AnyRecord } }) {
  useStakingFlow();
  const [nodes, setNodes] = useState<readonly LayoutNode[]>();
  const { params } = route;
  const begin = useEffectEvent(async () => {
    if (!isRecord(params)) return leaveStaking();
    const screen = thisScreen();
    try {
      setNodes(await stake(params));
      if (!screen.isInFront()) tellDone({}, words);
    } catch (error) {
      if (isOver(error)) return;
      handleError(error);
      setNodes(explain(error));
      if (screen.isInFront()) tellLateOutcome(error, words);
      else tellFailure(error, words);
    }
    holdingsHaveChanged();
  });
  useEffect(() => {
    logService({ name: 'Earn Feedback Screen Opened' });
    void begin();
  }, []);
  const shown = useLayoutNodes(nodes ?? [], { pinned: 1 });
  return (
    <>
      <BackGuard onBackHandler={leaveStaking} />
      <PageHeader onBack={leaveStaking} />
      {nodes ? (
        <ScreenBody horizontalPadding="sm" stickyFooterIndex={1} stickyFooterBackground="black1">
          {shown}
        </ScreenBody>
      ) : (
        <Waiting />
      )}
    </>
  );
}
