import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { goBack } from '@/core/navigation/navigation';
import { logService } from '@/core/telemetry/log';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Message } from '@/design-system/basics/Message';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { CurrentBalanceCard } from '@/design-system/financial/CurrentBalanceCard';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import type { ScreenBodyProps } from '@/design-system/screens/ScreenBody';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { IconName, Size } from '@/design-system/theme/vocabulary';
import { useWallet } from '@/features/shared/balances/useWallet';
import { useVerdict } from '@/features/shared/orders/useAmount';
import { AmountEntry, type AmountEntryProps } from './AmountEntry';
import { depositTitle, handleOnDepositClick, logMoney } from './depositClick';
import { depositRules } from './limits';

interface Disclaimer {
  disclaimerMessage?: string;
  /** Picture, title and text of the sheet that a press on the notice opens. */
  infoIcon?: string;
  infoTitle?: string;
  infoSubTitle?: string;
}

type Look = Pick<ScreenBodyProps, 'color' | 'horizontalPadding' | 'stickyFooterBackground'>;

export interface UsDepositFormProps extends AmountEntryProps, Disclaimer, Look {
  /** Dollars for US stocks; otherwise rupees. */
  isUSStock?: boolean;
  /** A text above the button. It is hidden while the user types. */
  textLabel?: TextRecord & { text?: string };
  depositButton: Omit<ButtonProps, 'title' | 'onClick' | 'disabled'> & {
    disabledIcon?: IconName;
    disabledIconSize?: Size;
    onClickInfo: { page: string; params?: { eventDetails?: EventDetails; asset?: string } };
  };
  shouldShowDisclaimer?: boolean;
  loadPageEvent?: { eventDetails?: EventDetails };
}

function Notice({ disclaimerMessage = '', infoIcon, infoTitle = '', infoSubTitle = '' }: Disclaimer) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Card
        color="black01"
        p="sm"
        flexDirection="row"
        alignItems="center"
        gap={8}
        role="button"
        onClick={() => setOpen(true)}
      >
        <Icon name="circled_info_white" size="xs" />
        <Text variant="label1" flexShrink={1}>
          {disclaimerMessage}
        </Text>
      </Card>
      <BottomSheet isVisible={isOpen} onClose={() => setOpen(false)} accessibilityLabel={infoTitle}>
        <Message
          picture={!!infoIcon && <Image src={infoIcon} width={78} height={78} />}
          title={infoTitle}
          words={infoSubTitle}
        />
      </BottomSheet>
    </>
  );
}

/**
 * A whole page for the amount of a deposit, in dollars or rupees. The amount stays inside this component, not in the
 * store.
 */
export const UsDepositForm = widget<UsDepositFormProps>(
  'USDepositForm',
  { required: ['depositInput', 'depositButton'] },
  ({ isUSStock = false, textLabel, depositButton, loadPageEvent, paymentConfig, ...props }) => {
    const { color, horizontalPadding = 'sm', stickyFooterBackground = 'black1' } = props;
    const { value, wallet } = props.depositInput;
    const [amount, setAmount] = useState(() =>
      formatCurrency(value, { stripTrailingZeros: true, stripSymbols: true }),
    );
    const [isTyping, setTyping] = useState(false);
    const { error, leadsTo } = useVerdict(amount, depositRules(wallet));
    const inr_free_balance = useWallet();
    const us_stock_balance = useWallet('USST');
    const balance = isUSStock ? us_stock_balance : inr_free_balance;
    const opened = useEffectEvent(() => logMoney(loadPageEvent?.eventDetails, { balance, isUSStock }));
    useEffect(() => opened(), []);

    const { onClickInfo, icon, iconSize, disabledIcon, disabledIconSize, ...look } = depositButton;
    const currency = isUSStock ? 'USD' : 'INR';
    const isOff = !leadsTo;
    return (
      <FormScreen
        color={color}
        horizontalPadding={horizontalPadding}
        stickyFooterBackground={stickyFooterBackground}
        header={<PageHeader title={`Deposit ${currency}`} onBack={goBack} />}
        footer={
          <View style={{ gap: 8 }}>
            {!isTyping && textLabel && (
              <Text textAlign="center" {...textLabel}>
                {textLabel.text ?? textLabel.children}
              </Text>
            )}
            <Button
              isButtonFluid
              {...look}
              title={depositTitle(amount, currency)}
              icon={isOff ? disabledIcon : icon}
              iconSize={isOff ? disabledIconSize : iconSize}
              disabled={isOff}
              onClick={() =>
                handleOnDepositClick({
                  ...onClickInfo,
                  params: {
                    ...onClickInfo.params,
                    depositAmount: parseAmount(amount),
                    isUSStock,
                    inr_free_balance,
                    us_stock_balance,
                  },
                })
              }
            />
          </View>
        }
      >
        <View style={{ gap: 24, paddingVertical: 16 }}>
          <CurrentBalanceCard
            balance={formatCurrency(balance, { stripTrailingZeros: true, currency })}
            {...(isUSStock && {
              label: 'US Stocks Wallet Balance',
              backgroundColor: 'purple08',
              currency: '$',
            })}
          />
          <AmountEntry
            {...props}
            paymentConfig={isUSStock ? undefined : paymentConfig}
            placeholder={isUSStock ? '10' : '100'}
            autoFocus
            amount={amount}
            error={error}
            onChange={setAmount}
            onAdd={(buttonText) =>
              logService({
                name: 'Increment Button Clicked',
                allProperties: {
                  page: 'DEPOSIT',
                  buttonText,
                  assetClass: isUSStock ? 'US Stocks' : 'Crypto',
                },
              })
            }
            onFocus={() => setTyping(true)}
            onBlur={() => setTyping(false)}
          />
          {isUSStock && props.shouldShowDisclaimer && <Notice {...props} />}
        </View>
      </FormScreen>
    );
  },
);
