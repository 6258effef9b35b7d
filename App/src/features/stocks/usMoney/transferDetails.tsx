import type { EventDetails } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { openOutside } from '@/core/platform/browser';
import { logEvent } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Pills, type PillsProps } from '@/design-system/basics/Pills';
import { TableRow } from '@/design-system/basics/TableRow';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { copyAndTell } from '@/design-system/sheets/copyAndTell';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { log } from '@/features/stocks/account/log';

// The parts of the pages about a transfer of dollars.

export interface BeneficiaryRowProps {
  label?: string;
  value: string;
  hasBorder?: boolean;
}

/** One detail that the user's bank needs about the receiver of the dollars. */
export const BeneficiaryRow = widget<BeneficiaryRowProps>(
  'BeneficiaryRow',
  { required: ['value'] },
  ({ label = '', value, hasBorder }) => (
    <TableRow
      cellWidths={['49%', '49%']}
      hasHorizontalPadding={false}
      alignItems="flex-start"
      hasBorder={hasBorder}
    >
      <Text variant="label1" weight={700} color="grey07">
        {label}
      </Text>
      <Text variant="label1" weight={700} textAlign="right">
        {value}
      </Text>
    </TableRow>
  ),
);

export interface BeneficiaryCopyHeaderProps {
  label?: string;
  labelColor?: TextColour;
  cardWidth?: number | `${number}%`;
  /** "space-between" puts the pill at the other end. */
  justifyContent?: string;
  copyText?: string;
  pillLabel?: string;
  pillIcon?: PillsProps['icon'];
  pillIconPosition?: PillsProps['iconPosition'];
}

/** A heading whose press copies the text below it. */
export const BeneficiaryCopyHeader = widget<BeneficiaryCopyHeaderProps>(
  'BeneficiaryCopyHeader',
  {},
  ({ label = 'Beneficiary', labelColor = 'grey07', copyText, pillLabel, ...props }) => (
    <Card
      width="100%"
      flexDirection="row"
      alignItems="center"
      justifyContent={props.justifyContent === 'space-between' ? 'space-between' : 'flex-start'}
      accessibilityLabel={`${pillLabel ?? 'Copy'}: ${label}`}
      onClick={() =>
        copyText && copyAndTell(copyText, { type: 'action', props: { title: 'Copied to clipboard' } })
      }
    >
      <Card width={props.cardWidth} flexShrink={1}>
        <Text variant="title2" weight={700} color={labelColor}>
          {label}
        </Text>
      </Card>
      <Pills
        variant="quaternary"
        size="sm"
        borderRadius="xxl"
        label={pillLabel}
        icon={props.pillIcon}
        iconSize="sm"
        iconPosition={props.pillIconPosition}
        iconSameForLight
      />
    </Card>
  ),
);

export interface ViewInstructionButtonProps {
  label?: string;
  url: string;
}

/** Leads to a page outside of the app that tells how to send dollars. */
export const ViewInstructionButton = widget<ViewInstructionButtonProps>(
  'ViewInstructionButton',
  { required: ['url'] },
  ({ label = 'How to send dollars', url }) => (
    <Card
      color="black01"
      p="sm"
      gap={12}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      role="button"
      onClick={() => {
        log('Deposit Fund Transfer Instruction Clicked');
        return openOutside(url);
      }}
    >
      <Text variant="title2" weight={700} flexShrink={1}>
        {label}
      </Text>
      <Icon name="right_arrow_white" size="xxxxs" />
    </Card>
  ),
);

export interface TransferDetailRowProps {
  label?: string;
  value: string;
  hasBorder?: boolean;
  /** Shows a button that leads to the account for the dollars. */
  enableButton?: boolean;
  buttonEvent?: EventDetails;
}

/** One detail of the transfer: what the user sends, or where to. */
export const TransferDetailRow = widget<TransferDetailRowProps>(
  'TransferDetailRow',
  { required: ['value'] },
  ({ label = '', value, hasBorder, enableButton, buttonEvent }) => (
    <TableRow hasHorizontalPadding={false} hasBorder={hasBorder}>
      <Card alignItems="flex-start">
        <Text variant="label2" weight={700} color="grey02_black04">
          {label}
        </Text>
        <Text variant="body" weight={700} mt="xs">
          {value}
        </Text>
        {enableButton && (
          <Card mt="sm">
            <Button
              title="View Details"
              variant="secondary"
              size="medium"
              icon="right_triangle_arrow_neon"
              iconSize="xxxxs"
              iconPosition="right"
              onClick={() => {
                logEvent(buttonEvent);
                navigate('BANK_VA', { asset: 'USST' });
              }}
            />
          </Card>
        )}
      </Card>
    </TableRow>
  ),
);
