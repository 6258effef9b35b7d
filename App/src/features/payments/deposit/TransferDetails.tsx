import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { goBack } from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AnyRecord, isRecord } from '@/core/records';
import { logEvent, logRecord, logService } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { AddPayeeCard, type AddPayeeCardProps } from '@/design-system/cards/AddPayeeCard';
import { BeneficiaryCard, type BeneficiaryCardProps } from '@/design-system/cards/BeneficiaryCard';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { copyAndTell } from '@/design-system/sheets/copyAndTell';
import { hideToast } from '@/design-system/sheets/toasts';
import { PillTabs } from '@/design-system/tabs/PillTabs';
import { leaveDeposit, useDepositFlow } from './flow';

interface Step {
  id: number | string;
  title: string;
  /** Address of a picture of this step. */
  url?: string;
}

export interface TransferDetailsProps {
  /** The tab that is open at first: 0 for the account, 1 for the steps. */
  activeIndex?: number;
  tabLabel1?: string;
  tabLabel2?: string;
  addPayeeCard?: Omit<AddPayeeCardProps, 'onClick'>;
  beneficiaryCard: {
    beneficiary: BeneficiaryCardProps['beneficiaryCardItems'];
    footerText?: string;
  };
  /** The steps for adding the account at the user's bank. Some layouts wrap the list in a record. */
  infoList?: readonly Step[] | Readonly<Record<string, readonly Step[]>>;
  payeeDetailsButton?: { title?: string; isButtonFluid?: boolean };
  loadPageEvent?: { eventDetails?: EventDetails };
  /** Logged when a tab is shown. */
  logServiceEvent?: { currentIndexZero?: AnyRecord; currentIndexOne?: AnyRecord };
}

function copy(value: string, label: string) {
  hapticFeedback('soft');
  logService({ name: `${label} Copied`.trim() });
  return copyAndTell(value, {
    type: 'action',
    topOffset: 50,
    visibilityTime: 3000,
    props: { title: 'Copied to Clipboard', iconName: 'circled_info_white' },
  });
}

const Page = ({ footer, children }: { footer?: ReactNode; children: ReactNode }) => (
  <ScreenBody horizontalPadding="sm" stickyFooterIndex={1} stickyFooterBackground="black1">
    <View style={{ gap: 16, paddingVertical: 16 }}>{children}</View>
    {footer}
  </ScreenBody>
);

const Steps = ({ infoList }: Pick<TransferDetailsProps, 'infoList'>) => {
  const list = isRecord(infoList) ? Object.values(infoList)[0] : infoList;
  return (
    <Page>
      {inOrder(Array.isArray(list) ? list : [], ({ id, title, url }: Step) => (
        <Card color="black01" p="sm" gap={16} alignItems="center">
          <View style={{ alignSelf: 'stretch' }}>
            <Text variant="title3" weight={700}>
              {[id, title].filter(Boolean).join('. ')}
            </Text>
          </View>
          {!!url && <Image src={url} width={185} height={400} resizeMode="contain" alt={title} />}
        </Card>
      ))}
    </Page>
  );
};

/** The account that the user has to send the money to, and on a second tab the steps for adding it at their bank. */
export const TransferDetails = widget<TransferDetailsProps>(
  'BankTransferDetails',
  { required: ['beneficiaryCard'] },
  ({ tabLabel1 = 'TAB', tabLabel2 = 'TAB', activeIndex = 0, ...props }) => {
    useDepositFlow();
    const [index, setIndex] = useState(activeIndex);
    const opened = useEffectEvent(() => logEvent(props.loadPageEvent?.eventDetails));
    useEffect(() => {
      opened();
      return hideToast;
    }, []);
    const shown = useEffectEvent((tab: number) =>
      logRecord(props.logServiceEvent?.[tab === 0 ? 'currentIndexZero' : 'currentIndexOne']),
    );
    useEffect(() => shown(index), [index]);

    const { addPayeeCard, beneficiaryCard, payeeDetailsButton } = props;
    const done = payeeDetailsButton?.title || 'Done';
    const account = (
      <Page
        footer={
          <Button
            {...payeeDetailsButton}
            title={done}
            onClick={() => {
              logService({ name: `${done} Clicked` });
              leaveDeposit();
            }}
          />
        }
      >
        {addPayeeCard && (
          <AddPayeeCard
            {...addPayeeCard}
            onClick={() => {
              logService({ name: 'Transfer Know How Clicked' });
              setIndex(1);
            }}
          />
        )}
        <BeneficiaryCard
          beneficiaryCardItems={beneficiaryCard.beneficiary}
          footerText={beneficiaryCard.footerText}
          onIconClick={copy}
        />
      </Page>
    );
    const tabs = [
      { key: 'account', title: tabLabel1 },
      { key: 'steps', title: tabLabel2 },
    ];
    return (
      <View style={{ flex: 1 }}>
        <PageHeader title="Transfer Details" onBack={goBack} />
        <PillTabs
          tabs={tabs}
          index={index}
          onIndex={setIndex}
          draw={({ key }) => (key === 'steps' ? <Steps infoList={props.infoList} /> : account)}
        />
      </View>
    );
  },
);
