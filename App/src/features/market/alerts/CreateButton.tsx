import type { EventDetails } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { popStackAndNavigate } from '@/core/navigation/navigation';
import { useUnchanged } from '@/core/react/useUnchanged';
import { logEvent } from '@/core/telemetry/log';
import { CREATE_PRICE_ALERT } from '@/data/catalogue/home';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { showErrorToast } from '@/design-system/sheets/messages';
import { submit } from '@/sdui/kit/submit';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { type AlertCoin, complaintAbout } from './target';
import { tellAlert } from './tellAlert';
import { type Target, useTarget } from './useTarget';

interface CreateButtonProps {
  title?: string;
  event?: EventDetails;
  /** The event with which the page was opened: it names the asset and its class. */
  openedBy?: EventDetails;
  coin: AlertCoin | undefined;
  type: string;
  target: Target;
  onComplaint: (text: string) => void;
}

const everywhere = (value: unknown) => ({ type: 'all', value: value as string });

/** The button that creates the price alert and then opens the list of all alerts. */
export function CreateButton({ title, event, openedBy, coin, type, target, onComplaint }: CreateButtonProps) {
  // two fields hold the user's id, and either may still be missing
  const userId = useStore(({ user }) => user.userId || user.userInfo.user_uuid);
  const { price, precision, text } = useTarget(coin, target);
  const value = parseAmount(text) ?? 0;

  const log = () => {
    const { assetClass, assetSymbol } = openedBy?.event_properties ?? {};
    const currentPrice = formatCurrency(price, { precision, stripTrailingZeros: true, stripSymbols: true });
    logEvent(
      event && {
        ...event,
        event_properties: {
          ...event.event_properties,
          currency: everywhere('₹'),
          currentPrice: everywhere(currentPrice),
          alertPrice: everywhere(value),
          alertType: everywhere(type),
          assetClass: everywhere(assetClass?.value ?? 'crypto'),
          assetSymbol: everywhere(assetSymbol?.value ?? coin?.symbol ?? 'btc'),
        },
      },
    );
  };
  const isUnchanged = useUnchanged(coin?.symbol, type, target);
  const create = async () => {
    log();
    if (!coin) return onComplaint('Currency should be selected');
    const complaint = complaintAbout(type, text, price);
    if (complaint) return onComplaint(complaint);
    if (!userId) return showErrorToast({ type: 'error' });
    const screen = thisScreen();
    const alert = { user_uuid: userId, symbol: coin.symbol, type, value };
    await submit(CREATE_PRICE_ALERT, alert, {
      lookAt: 'your price alerts',
      refused: 'The price alert could not be created. Please try again',
      done: 'Price alert successfully created',
    });
    // the list takes the place of the form: going back must not lead to a form that would create the alert again
    if (screen.isInFront() && isUnchanged())
      popStackAndNavigate(1, 'PRICE_ALERT_LISTING', { createdAlert: true });
    else tellAlert('created');
  };
  return <Button title={title || 'Set price alert'} isButtonFluid onClick={create} />;
}
