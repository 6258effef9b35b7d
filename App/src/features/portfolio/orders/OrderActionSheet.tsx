import { useState } from 'react';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { Facts } from '@/design-system/basics/Facts';
import {
  OrderCancellationConfirmation,
  OrderCancellationDetails,
} from '@/design-system/financial/OrderSheet';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { IconName } from '@/design-system/theme/vocabulary';
import { orTell, tellEnd, unconfirmed } from '@/sdui/kit/tellFailure';
import type { ShownOrder } from './shownOrder';

/** Something that the user can do with an order, after they have confirmed it. */
export interface OrderAction {
  label: string;
  icon: IconName;
  question: string;
  explanation?: string;
  /** The title of the button that confirms the action. */
  confirm: string;
  /** Names of the events that tell how far the user went. */
  events?: { picked?: string; declined?: string; confirmed?: string };
  /** Carries out the action, and answers with the message for the user. */
  run: () => Promise<string | undefined>;
}

interface OrderActionSheetProps {
  /** The order to show. Without one the sheet is closed. */
  order: ShownOrder | undefined;
  actions?: readonly OrderAction[];
  /** Properties for the analytics events. */
  properties?: AnyRecord;
  onHelp?: () => unknown;
  onClose: () => void;
  /** Runs the confirmed action while the sheet closes. */
  onConfirm?: (work: () => Promise<unknown>) => unknown;
}

const words = {
  refused: 'Something went wrong',
  unconfirmed: unconfirmed('your orders'),
  done: 'It went through after all',
};

const confirmed = ({ run }: OrderAction) =>
  orTell(async () => {
    const title = await run();
    if (title) tellEnd('action', title);
  }, words);

/** A sheet about one order: its details, the actions for it, and a question to confirm the chosen one. */
export function OrderActionSheet({
  order,
  actions = [],
  properties,
  onHelp,
  onClose,
  onConfirm,
}: OrderActionSheetProps) {
  const [picked, pick] = useState<OrderAction>();
  if (picked && !order) pick(undefined);
  const log = (name: string | undefined, more?: AnyRecord) =>
    name && logService({ name, allProperties: { ...properties, ...more } });
  const confirm = (action: OrderAction) => {
    log(action.events?.confirmed, { buttonText: action.confirm });
    onClose();
    return onConfirm?.(() => confirmed(action));
  };
  return (
    <BottomSheet isVisible={order !== undefined} onClose={onClose} padding={picked ? 'md' : 'zero'}>
      {picked ? (
        <OrderCancellationConfirmation
          orderTitle={picked.question}
          orderInfo={picked.explanation}
          ctaLabel={picked.confirm}
          onCancel={() => confirm(picked)}
          onClear={() => {
            log(picked.events?.declined);
            onClose();
          }}
        />
      ) : (
        <OrderCancellationDetails
          assetName={order?.name}
          assetIcon={order?.icon}
          orderStatus={order?.status}
          orderType={order?.type}
          timeStamp={order?.time}
          disclaimer={order?.disclaimer}
          ctaProps={actions.map(({ label, icon }) => ({ actionLabel: label, icon }))}
          onCancel={(index) => {
            log(actions[index]?.events?.picked);
            pick(actions[index]);
          }}
          onHelp={
            onHelp &&
            (() => {
              onClose();
              return onHelp();
            })
          }
        >
          {order && <Facts facts={order.facts} isPlain />}
        </OrderCancellationDetails>
      )}
    </BottomSheet>
  );
}
