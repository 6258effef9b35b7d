import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { cutAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { Overlay } from '@/core/platform/Overlay';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { SCRATCH_CARD } from '@/data/catalogue/engagement';
import { put } from '@/data/store/put';
import type { RewardCard } from '@/data/store/rewards';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { ScratchCard } from '@/design-system/cards/ScratchCard';
import { Toast } from '@/design-system/sheets/Toast';
import { closeToast } from '@/design-system/sheets/toasts';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { submit } from '@/sdui/kit/submit';
import { followCard, REMINDED } from './followCard';

interface OpenCardProps {
  card: RewardCard;
  /** The events that the page of rewards wants logged, by name. */
  events: unknown;
  /** Called when the card may have changed, so that the list can load it again. */
  onChange: () => void;
}

const close = () => put('rewards', { isModalVisible: false });

function Prize({ card, isPartners }: { card: RewardCard; isPartners: boolean }) {
  if (isPartners)
    return (
      <Picture
        addresses={[card.thirdPartyIcon, card.cardImageUrl]}
        resizeMode="cover"
        style={{ width: 280, height: 280 }}
      />
    );
  const look = { weight: 800, color: 'black01', textAlign: 'center' } as const;
  return (
    <View style={{ alignItems: 'center', gap: 4 }}>
      <View style={{ marginBottom: 20 }}>
        <CoinIcon name={card.currency} size="xxxl" />
      </View>
      <Text variant="header3" {...look}>
        {formatCurrency(card.baseAmount, { stripTrailingZeros: true })}
      </Text>
      <Text variant="header4" {...look}>
        {`${cutAmount(card.currencyBaseAmount)} ${card.currency.toUpperCase()}`.trim()}
      </Text>
    </View>
  );
}

/** The scratch card that the user has opened, over the whole app. It closes when the user leaves the tab. */
export function OpenCard({ card, events, onChange }: OpenCardProps) {
  const [isScratched, setScratched] = useState(false);
  const [isReminded, setReminded] = useState(false);
  const isRedeemed = card.status === 'REDEEMED';
  const isPartners = !!card.reward_type?.includes('_EXP');
  const label = isReminded ? REMINDED : card.ctaMsg;
  const isOff = isPartners && !isRedeemed && !isScratched;

  const appear = useEffectEvent(() =>
    logRecord(readPath(events, 'rewardsCardScreenLoaded'), {
      type: card.status,
      value: card.actionScreenMsg,
      nudge_shown: !!label,
      nudge_type: label,
      isScratchDone: !isScratched,
      isThirdParty: isPartners,
      isCtaDisabled: isOff,
    }),
  );
  useEffect(() => {
    // the keyboard of the voucher field may still be open, and would cover the button
    Keyboard.dismiss();
    appear();
    return close;
  }, []);

  async function scratch() {
    try {
      const answer = await submit(
        SCRATCH_CARD,
        { rewardUuid: card.uuid },
        { lookAt: 'your rewards', done: 'Your reward is in your portfolio' },
      );
      setScratched(true);
      // the error message of an earlier try may still be visible
      closeToast();
      if (readPath(answer, 'data.reward_uuid') === card.uuid)
        logRecord(readPath(events, 'rewardCardScratched'), {
          rewardAmount: readPath(answer, 'data.base_amount'),
          rewardAsset: readPath(answer, 'data.reward_currency'),
        });
    } finally {
      // even without an answer the reward may belong to the user by now
      holdingsHaveChanged('CRYPTO');
      onChange();
    }
  }

  async function press() {
    logRecord(readPath(events, 'nudgeClicked'), { type: label });
    const isDone = await followCard({ ...card, ctaMsg: label }, close);
    if (isDone === undefined) return;
    setReminded(isDone);
    // also after a failure, because the shown card may be out of date
    onChange();
  }

  return (
    <Overlay isOpen onBack={close} accessibilityLabel="Scratch card">
      <View style={{ flex: 1, backgroundColor: '#000' }}>
        <Animated.View entering={SlideInDown} style={{ flex: 1 }}>
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ flexGrow: 1 }}
          >
            <ScratchCard
              title={isRedeemed ? 'Yayy! You Won' : 'Scratch & Win'}
              subtitle={card.actionScreenMsg || 'Congrats! Your Zarnet reward is available now.'}
              buttonTitle={label}
              onClick={press}
              ctaDisabled={isOff}
              closeIcon={isRedeemed ? 'close_white' : 'close_black'}
              onClose={close}
              scratchCardImage={card.cardImageUrl}
              scratchCardColor="white_white"
              threshold={30}
              redeemed={isRedeemed || isScratched}
              isScratchable={card.status !== 'LOCKED'}
              onScratchDone={scratch}
            >
              <Prize card={card} isPartners={isPartners} />
            </ScratchCard>
          </ScrollView>
        </Animated.View>
      </View>
      <Toast />
    </Overlay>
  );
}
