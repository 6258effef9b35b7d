import { useState } from 'react';
import { View } from 'react-native';
import { compare } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useFlow } from '@/core/navigation/flow';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { TextInput, type TextInputProps } from '@/design-system/fields/TextInput';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { withdrawByPage } from '@/features/shared/outcome/withdrawByPage';
import { checkWithdrawal } from '@/features/shared/stepUp/checkWithdrawal';
import { log } from '@/features/stocks/account/log';
import { isSwiftCode } from './swiftCode';

export interface ConfirmBankDetailsProps {
  title?: string;
  /** "$x" in it stands for the amount, as in the title of the button. */
  subTitle?: string;
  /** The account that the dollars go to. */
  fields?: readonly { label?: string; value?: string }[];
  /** The user has to type the SWIFT code of their bank, because the backend does not know it. */
  shouldShowSwiftCodeInput?: boolean;
  swift_number?: string;
  input?: { label?: string; variant?: TextInputProps['variant'] };
  disclaimerMessage?: string;
  primaryButton?: Omit<ButtonProps, 'title' | 'onClick' | 'disabled'> & { title?: string };
}

const FLOW = 'usWithdrawal';

const close = () => setEntries({ isVisible: false });

/** Asks the user to confirm a withdrawal of dollars. It stands on a sheet; the amount is the entry "inputValue". */
export const ConfirmBankDetails = widget<ConfirmBankDetailsProps>(
  'USConfirmBankDetails',
  {},
  ({ title = 'Confirm your withdrawal', subTitle = '', fields = [], input = {}, ...props }) => {
    useFlow(FLOW);
    const withdrawAmount = useStore((_, entry) => parseAmount(entry('inputValue')) ?? 0);
    const shown = formatCurrency(withdrawAmount, { currency: 'USD', stripTrailingZeros: true });
    const withAmount = (words: string) => words.replace('$x', () => shown);

    const [typed, type] = useState('');
    const swiftNumber = props.shouldShowSwiftCodeInput ? typed : (props.swift_number ?? '');

    const confirm = () => {
      log('withdrawal confirm button clicked.', { withdrawAmount: String(withdrawAmount) });
      // taken now, because the amount and the code may change during the check
      const params = { withdrawAmount, swiftNumber };
      return checkWithdrawal('US_STOCKS_WITHDRAWAL', undefined, {
        callbackAction: () => withdrawByPage({ asset: 'USST', params, flow: FLOW }),
      });
    };
    return (
      <View style={{ gap: 16 }}>
        <View style={{ gap: 8 }}>
          <Text variant="header4" weight={800}>
            {title}
          </Text>
          <Text variant="label2" weight={800} color="grey01_black04">
            {withAmount(subTitle)}
          </Text>
        </View>
        {inOrder(fields, ({ label = '', value = '' }) => (
          <View style={{ gap: 4 }}>
            <Text variant="label2" weight={800} color="grey01_black04">
              {label}
            </Text>
            <Text variant="header4" weight={800}>
              {value}
            </Text>
          </View>
        ))}
        {props.shouldShowSwiftCodeInput && (
          <View style={{ gap: 8 }}>
            <Text variant="header4" weight={800} color="grey02_black04">
              {input.label ?? ''}
            </Text>
            <TextInput
              variant={input.variant}
              inputAccessLabel={input.label ?? 'SWIFT code'}
              autoCapitalize="characters"
              value={typed}
              onChange={type}
            />
            <Text variant="label2" weight={800} color="grey01_black04">
              {props.disclaimerMessage ?? ''}
            </Text>
          </View>
        )}
        <View style={{ gap: 8 }}>
          <Button
            isButtonFluid
            {...props.primaryButton}
            title={withAmount(props.primaryButton?.title || 'Withdraw $x')}
            disabled={compare(withdrawAmount, 0) <= 0 || !isSwiftCode(swiftNumber)}
            onClick={confirm}
          />
          <Button title="Cancel" variant="ghost" isButtonFluid onClick={close} />
        </View>
      </View>
    );
  },
);
