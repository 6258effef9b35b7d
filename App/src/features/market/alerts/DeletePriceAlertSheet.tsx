import { useEffect } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { DELETE_PRICE_ALERT } from '@/data/catalogue/home';
import { useStore } from '@/data/store/useStore';
import { Question } from '@/design-system/sheets/Question';
import { submit } from '@/sdui/kit/submit';
import { DELETION, stopAsking } from './deletion';
import { tellAlert } from './tellAlert';

/** The attributes of an alert's card. */
const cardOf = (nodes: readonly LayoutNode[], id: unknown) =>
  nodes
    .find(({ type }) => type === 'listContainer')
    ?.subComponents?.findLast((card) => readPath(card, 'attributes.actions.onClick.params.id') === id)
    ?.attributes ?? {};

interface DeletePriceAlertSheetProps {
  /** The page with the cards of all alerts. */
  nodes: readonly LayoutNode[];
  /** Called after each attempt to delete an alert, to load the list again. */
  onChange: () => unknown;
}

/** Asks the user to confirm before a price alert is deleted. */
export function DeletePriceAlertSheet({ nodes, onChange }: DeletePriceAlertSheetProps) {
  const { isOpen, symbol, id } = useStore(({ bottomSheet }) => ({
    isOpen: bottomSheet.currentBottomSheet === DELETION,
    symbol: String(bottomSheet.payloadData?.symbol ?? ''),
    id: bottomSheet.payloadData?.id,
  }));
  const isFocused = useFocused();
  useEffect(() => (isFocused ? () => stopAsking() : undefined), [isFocused]);

  const cancel = () => {
    logService({ name: 'Price Alert Card BottomSheet Cancel Clicked' });
    stopAsking();
  };
  const remove = async () => {
    const { price, priceAlertLabel, coinSymbol = 'btc' } = cardOf(nodes, id);
    logService({
      name: 'Price Alert Card BottomSheet Delete Clicked',
      allProperties: {
        currency: '₹',
        alertPrice: price,
        alertType: priceAlertLabel,
        assetSymbol: coinSymbol,
      },
    });
    try {
      await submit(
        DELETE_PRICE_ALERT,
        { id: Number(id) },
        {
          lookAt: 'your price alerts',
          refused: 'The price alert could not be deleted. Please try again',
          done: 'Price alert successfully deleted',
        },
      );
      stopAsking(id);
      tellAlert('deleted');
    } finally {
      void onChange();
    }
  };
  return (
    <Question
      isOpen={isOpen}
      title={`Are you sure you want to delete your price alert for ${symbol.toUpperCase()}`}
      onYes={remove}
      onNo={cancel}
    />
  );
}
