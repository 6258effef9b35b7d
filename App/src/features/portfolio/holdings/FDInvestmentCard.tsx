import { useState } from 'react';
import { View } from 'react-native';
import { own } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { type VerticalStep, VerticalSteps } from '@/design-system/cards/VerticalSteps';
import { EarnedCard } from '@/design-system/financial/EarnedCard';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { badgeVariants } from '@/design-system/theme/statuses';

interface Row {
  label?: string;
  value?: string | number;
}

export interface FDInvestmentCardProps {
  /** The deposit, as the queries for the portfolio and for orders send it. */
  orderData: {
    fundName?: string;
    /** Address of the bank's logo. */
    fundLogo?: string;
    currentStatus?: string;
    currentStatusLabel?: string;
    currentValue?: string;
    totalDayChangeAmount?: string;
    cardData?: readonly Row[];
    expandedCardData?: {
      rowData?: readonly Row[];
      stepsData?: readonly VerticalStep[];
      currentStep?: number;
    };
  };
  /** Shows the current value above the deposit. */
  forPortfolio?: boolean;
  /** Name of the page in analytics events. */
  page?: string;
}

/** One of the user's fixed deposits. A press opens its details. */
export const FDInvestmentCard = widget<FDInvestmentCardProps>(
  'FDInvestmentCard',
  { required: ['orderData'], fetched: { orderData: 'object' } },
  ({ orderData, forPortfolio = false, page }) => {
    const [isOpen, setOpen] = useState(false);
    const { fundLogo = '', fundName = '', currentStatusLabel = '', expandedCardData = {} } = orderData;
    const badge = own(badgeVariants, orderData.currentStatus);
    const heading = { iconSrc: fundLogo, title: fundName, badgeTitle: currentStatusLabel } as const;
    const isTold = badge && fundLogo && fundName && currentStatusLabel;
    const open = () => {
      setOpen(true);
      logService({
        name: 'Order Card Details Clicked',
        tenant: 'fixed_deposit',
        allProperties: { assetClass: 'FD', page },
      });
    };
    const { rowData, stepsData = [], currentStep = 0 } = expandedCardData;
    return (
      <>
        <Card color="black01" radius="md" isOverflowHidden role="button" onClick={open}>
          {forPortfolio && <Worth {...orderData} />}
          {isTold && (
            <EarnedCard
              {...heading}
              badgeStatus={badge}
              titleVariant="title2"
              radius="zero"
              backgroundColor="transparent"
            >
              <Rows rows={orderData.cardData} lineAfter={1} brightLabel="Maturity Amount" />
            </EarnedCard>
          )}
        </Card>
        <BottomSheet
          isVisible={isOpen}
          onClose={() => setOpen(false)}
          removePadding
          accessibilityLabel={fundName}
        >
          <Card pb="lg" gap={24}>
            {isTold && (
              <EarnedCard {...heading} badgeStatus={badge} titleVariant="title2" backgroundColor="black1">
                <Rows rows={rowData} lineAfter={5} />
              </EarnedCard>
            )}
            <Hr />
            <Card px="4b">
              <VerticalSteps steps={stepsData} currentStep={currentStep} />
            </Card>
          </Card>
        </BottomSheet>
      </>
    );
  },
);

const Worth = ({ currentValue = '--', totalDayChangeAmount = '' }: FDInvestmentCardProps['orderData']) => (
  <View style={{ minHeight: 88, padding: 16, justifyContent: 'center', gap: 4 }}>
    <Text variant="label1" color="grey01_black04">
      Current Value
    </Text>
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 }}>
      <Text variant="header4" weight={800}>
        {currentValue}
      </Text>
      <Text variant="value4" weight={700} color="marketUp">
        {totalDayChangeAmount}
      </Text>
    </View>
  </View>
);

interface RowsProps {
  rows?: readonly Row[];
  /** Index of the row that has a line below it. */
  lineAfter: number;
  /** Label of the row whose value is highlighted. */
  brightLabel?: string;
}

const Rows = ({ rows = [], lineAfter, brightLabel }: RowsProps) => (
  <>
    <Hr />
    <Card px="4b" py="xsm" gap={12}>
      {rows.map(({ label = '', value = '--' }, i) => (
        <View key={label} style={{ gap: 12 }}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
            <Text variant="label1" color="grey01_black04" flexShrink={1}>
              {label}
            </Text>
            <Text
              variant="value4"
              weight={700}
              color={label === brightLabel ? 'marketUp' : 'white'}
              textAlign="right"
              flexShrink={1}
            >
              {value}
            </Text>
          </View>
          {i === lineAfter && i < rows.length - 1 && <Hr />}
        </View>
      ))}
    </Card>
  </>
);
