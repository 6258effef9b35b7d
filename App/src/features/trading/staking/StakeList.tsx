import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { useLatest } from '@/core/react/useLatest';
import { recordsIn } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { MANAGE_LIST, UNLOCK_STAKING } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { Button } from '@/design-system/basics/Button';
import { Mascot } from '@/design-system/basics/Mascot';
import { Message } from '@/design-system/basics/Message';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { LongList } from '@/design-system/screens/LongList';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { deliberate } from '@/sdui/kit/gated';
import { submit } from '@/sdui/kit/submit';
import { StakeCard } from './StakeCard';
import { StakeSheet } from './StakeSheet';
import type { Stake } from './stakeSteps';

const RELEASED = 'Unlock order initiated';

const release = ({ data: { symbol, staking_uuid } = {} }: Stake) =>
  submit(UNLOCK_STAKING, { data: { symbol, staking_uuid } }, { lookAt: 'what is locked', done: RELEASED });

const Nothing = () => (
  <View style={{ alignItems: 'center', gap: 12, paddingVertical: 24 }}>
    <Picture
      addresses={[`${calculatedENV('ASSET_URL')}/assets/crypto_orders_empty.png`]}
      style={{ width: 200, height: 200 }}
    />
    <Text variant="header4" weight={700} textAlign="center">
      You don’t have any matured coins
    </Text>
    <Text variant="body" color="grey01_black04" textAlign="center">
      Once your coins get matured, they will appear here. Change sort by to “All” to see other states
    </Text>
  </View>
);

interface StakeListProps {
  list: unknown;
  /** The words of the question whether to end a stake early. */
  question?: { title?: string; description1?: string };
}

/** The user's stakes, present and past. */
export function StakeList({ list, question }: StakeListProps) {
  // a list that was loaded here counts until the page brings another one
  const [newer, setNewer] = useState<{ than: unknown; list: unknown }>();
  const newest = newer && newer.than === list ? newer.list : list;
  const stakes = useMemo(() => recordsIn<Stake>(newest), [newest]);
  const reload = useLatest(
    () => ask(MANAGE_LIST),
    (answer) => {
      if (Array.isArray(answer)) setNewer({ than: list, list: answer });
    },
    { repeats: true },
  );

  const [chosen, choose] = useState<Stake>();
  const [sheet, setSheet] = useState<'about' | 'question' | 'released'>();
  const close = () => setSheet(undefined);
  const log = (name: string, { data }: Stake | undefined = chosen ?? ({} as Stake)) =>
    logService({ name, allProperties: { symbol: data?.symbol } });

  const open = (stake: Stake) => {
    log('Manage Earn Card Clicked', stake);
    choose(stake);
    setSheet('about');
  };
  const confirm = async () => {
    log('Earn unlock clicked');
    try {
      await release(chosen!);
      setSheet('released');
    } catch (error) {
      close();
      throw error;
    } finally {
      holdingsHaveChanged('CRYPTO');
      void reload();
    }
  };
  return (
    <View style={{ paddingVertical: 16 }}>
      {stakes.length ? (
        <LongList
          items={stakes}
          gap={8}
          keyOf={({ data }, i) => data?.staking_uuid ?? String(i)}
          draw={(stake) => <StakeCard stake={stake} onClick={() => open(stake)} />}
        />
      ) : (
        <Nothing />
      )}
      <BottomSheet isVisible={sheet === 'about'} onClose={close}>
        {chosen && (
          <StakeSheet
            stake={chosen}
            log={log}
            onClose={close}
            onRelease={() => {
              log('Earn unlock now clicked');
              setSheet('question');
            }}
          />
        )}
      </BottomSheet>
      <BottomSheet isVisible={sheet === 'question'} onClose={close}>
        <View style={{ gap: 16 }}>
          <Text variant="header3" weight={800}>
            {question?.title ?? ''}
          </Text>
          <Text variant="body" color="grey01_black04">
            {question?.description1 ?? ''}
          </Text>
          <Text variant="body" color="grey01_black04">
            {chosen?.description ?? ''}
          </Text>
          <Button title="Yes, Unlock" variant="secondary" isButtonFluid onClick={deliberate(confirm)} />
          <Button
            title="No"
            isButtonFluid
            onClick={() => {
              log('Earn unlock No clicked');
              close();
            }}
          />
        </View>
      </BottomSheet>
      <BottomSheet isVisible={sheet === 'released'} onClose={close}>
        <Message
          picture={<Mascot color="green" width={106} />}
          title={RELEASED}
          words="You missed out on the chance to Earn."
        >
          <Button
            title="Done"
            isButtonFluid
            onClick={() => {
              log('Earn unlock Done Clicked');
              close();
            }}
          />
        </Message>
      </BottomSheet>
    </View>
  );
}
