/*
 * Lets the user choose how many coins to stake and leads to the preview of the earnings. The
 * amount starts as the whole free balance and changes by typing or by a share pill; useVerdict
 * then measures it against the offer's limits and the balance, and a flaw disables the button.
 * Pressing the button sends the amount to the backend, and the answer opens the preview page only
 * if the user is still here and has not changed the amount.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { compare, cutAmount } from '@/core/money/decimal';
import { groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { goBack, navigate } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { useUnchanged } from '@/core/react/useUnchanged';
import { type AnyRecord, isRecord } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { PREVIEW_STAKING } from '@/data/catalogue/trading';
import { Refused, refusalIn } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { TextInput } from '@/design-system/fields/TextInput';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { PadHeader } from '@/features/shared/orders/PadHeader';
import { SharePills } from '@/features/shared/orders/SharePills';
import { type Share, shareOf, useAmount, useVerdict } from '@/features/shared/orders/useAmount';
import { useFreeCoins } from '@/features/trading/useFreeCoins';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { DurationSheet } from './DurationSheet';
import { openFaq } from './faq';
import type { StakingOffer } from './offer';
import { ShortageCard } from './ShortageCard';

/**
 * The offer supplies the coin, its limits and the terms; without pills or a note the form still
 * works.
 */
export interface AmountFormProps {
  offer: StakingOffer;
  /** Parts of the balance, in percent. */
  pills?: readonly Share[];
  /** Stands below the terms; its "<x>" means a number that nobody has to know. */
  note?: string;
}

/** Asks the backend what the stake would earn, and opens the page that shows it. */
async function preview(offer: StakingOffer, staked_amount: number, isStillWanted: () => boolean) {
  const { symbol, logo, duration } = offer;
  // Taken before the request, so that the later checks concern the page on which the button was
  // pressed.
  const screen = thisScreen();
  logService({ name: 'Preview Earn Button Clicked', allProperties: { symbol } });
  try {
    const answer = await send(PREVIEW_STAKING, { data: { symbol, staked_amount } });
    const refusal = refusalIn(answer);
    // A refusal can come inside an ordinary answer. Throwing it sends it down the same path as a
    // failed request.
    if (refusal) throw refusal;
    // The order matters: the answer may replace the symbol, but logo, amount and duration are the
    // form's own and win over fields of the same name. An answer that is no record adds nothing.
    const data = { symbol, ...(isRecord(answer) && answer), logo, staked_amount, duration };
    // An answer for an amount that has since been edited is dropped, because the page would show
    // earnings for a stake the user no longer wants.
    if (screen.isInFront() && isStillWanted()) navigate('STAKING_PREVIEW_OLD', { data });
  } catch (error) {
    // Only the backend's refusal has words meant for the user; other errors get the general
    // sentence.
    const words = error instanceof Refused ? error.message : '';
    if (!isOver(error) && screen.isInFront())
      showNotificationToast('error', words || 'We could not load the preview. Please try again', true);
    // The caller learns of the failure even when no toast was shown.
    throw error;
  }
}

/** How long the coins are locked, and how much they earn. */
function Terms({ offer }: { offer: StakingOffer }) {
  const [isExplained, setExplained] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 4 }}>
        <Text variant="label1" weight={700} color="grey01_black04">
          Duration
        </Text>
        <Icon
          name="info_grey01"
          size="xxs"
          isPadding
          accessibilityLabel="What happens meanwhile"
          onClick={() => setExplained(true)}
        />
      </View>
      <Card borderColor="black02" radius="md" p="sm" flexDirection="row" justifyContent="space-between">
        <Text weight={700}>{`${offer.duration ?? '--'} Days`}</Text>
        <Text weight={800} color="marketUp">{`${offer.interest_rate ?? '--'} % P.A`}</Text>
      </Card>
      <DurationSheet isVisible={isExplained} onClose={() => setExplained(false)} />
    </View>
  );
}

/** The form for how many coins to stake. */
export function AmountForm({ offer, pills = [], note = '' }: AmountFormProps) {
  const { symbol, precision = 8, min_staking_amount: least, max_staking_amount: most } = offer;
  const coin = symbol.toUpperCase();
  // Logged once for each mounting, with the symbol current at that time.
  const opened = useEffectEvent(() =>
    logService({ name: 'Create Earn Page Opened', allProperties: { currency: symbol } }),
  );
  useEffect(() => opened(), []);

  // the user may have bought more of the coin since the offer was made
  useFreshHoldings('CRYPTO');
  // The live balance goes first; the one in the offer fills in while the other is undefined. Both
  // may be missing, so the code below allows for an unknown balance.
  const balance = useFreeCoins(symbol) ?? offer.available_balance;
  // Pills come in percent, while shareOf takes a fraction: 25 becomes 0.25.
  const shares = pills.map(({ label, value }) => ({ label, value: value / 100 }));
  const whole = shares.find(({ value }) => value === 1) ?? { label: '', value: 1 };
  const { amount, share, pick, type } = useAmount([...shares, whole], ({ value }) =>
    shareOf(balance, value, precision),
  );
  const isFocused = useFocused();
  // Calls pick directly and not pickShare, so that filling in the amount is not logged as a press
  // by the user.
  const begin = useEffectEvent(() => pick(whole.label));
  // Runs whenever the page gains focus, so coming back from the preview sets the amount to the
  // whole balance again. A layout effect does this before the screen is painted.
  useLayoutEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);

  const isStillWanted = useUnchanged(amount);
  const { flaw } = useVerdict(amount, { verb: 'lock', least, most, balance });
  // With a balance of 0.5 and a minimum of 1 no amount can be valid. The field then neither takes
  // the focus nor shows its error, and the shortage card explains the matter.
  const isBroke = balance !== undefined && compare(balance, least) < 0;
  // Also true when the user can stake but has typed more than they hold. While the balance is
  // unknown, no shortage is claimed.
  const isShort = isBroke || (balance !== undefined && compare(amount, balance) > 0);
  // Cut to the coin's precision, for both the placeholder and the balance line; "--" stands in
  // when there is nothing to format.
  const held = `${groupIndian(cutAmount(balance, precision)) || '--'} ${coin}`;

  const log = (name: string, properties: AnyRecord) =>
    logService({ name, allProperties: { ...properties, currency: symbol } });
  const pickShare = ({ label }: Share) => {
    pick(label);
    log('Increment Button Clicked', { buttonText: label, page: 'Earn Trade form' });
  };
  return (
    <FormScreen
      header={
        <PadHeader
          symbol={symbol}
          title={`Earn ${coin}`}
          onBack={goBack}
          end={
            <Text
              variant="body"
              weight={800}
              color="blue01"
              addHitSlop
              onClick={() => openFaq({ page: 'Earn Trade Form', currency: symbol })}
            >
              FAQ
            </Text>
          }
        />
      }
      footer={
        <View style={{ gap: 12 }}>
          {isShort && <ShortageCard offer={offer} />}
          <Button
            title="Preview Order"
            isButtonFluid
            icon="right_arrow_black"
            iconPosition="right"
            disabled={!!flaw}
            onClick={() => preview(offer, parseAmount(amount) ?? 0, isStillWanted)}
          />
        </View>
      }
    >
      <View style={{ gap: 24, paddingVertical: 16 }}>
        <TextInput
          title={`Enter ${coin} Amount`}
          placeholder={held}
          size="lg"
          autoFocus={!isBroke}
          isLocalisedInput
          precision={precision}
          value={amount}
          errorMessage={flaw && !isBroke ? `Please enter the valid ${coin} amount` : ''}
          subTextLeftLabel="Balance:"
          subTextLeftValue={held}
          subTextRight={`Min: ${groupIndian(least) || '--'} | Max: ${groupIndian(most) || '--'} ${coin}`}
          onChange={type}
        />
        <SharePills shares={shares} chosen={share} onPick={pickShare} />
        <Terms offer={offer} />
        <Text variant="label1" color="grey01_black04" textAlign="center">
          {note.replace('<x>', 'some')}
        </Text>
      </View>
    </FormScreen>
  );
}
