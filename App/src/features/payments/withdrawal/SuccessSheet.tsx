import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { formatCurrency } from '@/core/money/format';
import { leaveFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { hapticFeedback } from '@/core/platform/haptics';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { Facts } from '@/design-system/basics/Facts';
import { GenericLottie } from '@/design-system/basics/lotties';
import { Message } from '@/design-system/basics/Message';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

/** The sheet that tells the user that a withdrawal was confirmed. `events` are the page's analytics events by name. */
export function SuccessSheet({ flow, events }: { flow: string; events: unknown }) {
  const withdrawn = useTicket('withdrawn');
  const [read, setRead] = useState<typeof withdrawn>();
  const isVisible = withdrawn !== undefined && withdrawn !== read;
  const log = (event: string) => logRecord(readPath(events, event));
  const appear = useEffectEvent(() => {
    hapticFeedback('impactLight');
    log('withdrawInitiatedSuccessfully');
  });
  useEffect(() => {
    if (isVisible) appear();
  }, [isVisible]);

  const close = () => setRead(withdrawn);
  const showWallet = () => {
    log('withdrawInitiatedSuccessfullyDoneClicked');
    close();
    leaveFlow(flow);
    navigate('WALLET', { postWithdrawal: true });
  };
  return (
    <BottomSheet isVisible={isVisible} onClose={close} accessibilityLabel="Successful">
      <Message
        picture={<GenericLottie sourceName="success" />}
        title="Successful"
        words="Your withdrawal request is completed and should reflect in your account in few minutes."
      >
        <View style={{ width: '100%' }}>
          <Facts
            facts={[
              { label: 'Amount', value: formatCurrency(withdrawn?.amount, { stripTrailingZeros: true }) },
            ]}
          />
        </View>
        <Button
          title="Check Status"
          isButtonFluid
          icon="right_arrow_black"
          iconPosition="right"
          onClick={showWallet}
        />
      </Message>
    </BottomSheet>
  );
}
