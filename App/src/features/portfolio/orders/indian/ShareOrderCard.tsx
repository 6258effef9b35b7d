import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { textOf } from '@/core/expressions/values';
import { indianTime } from '@/core/indianTime';
import { formatCurrency } from '@/core/money/format';
import { own, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import type { Fact } from '@/design-system/basics/Facts';
import { GenericBadge } from '@/design-system/basics/GenericBadge';
import { Hr } from '@/design-system/basics/Hr';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Text } from '@/design-system/basics/Text';
import { AssetHeading } from '@/design-system/financial/kit/AssetHeading';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { TextColour } from '@/design-system/theme/vocabulary';

export interface ShareOrderCardProps {
  assetName?: string;
  /** Address of the logo. */
  assetIcon?: string;
  /** Text under the name on the card, and the one in the sheet. */
  expiry?: string;
  expiryBottomSheet?: string;
  orderStatus?: string;
  orderType?: string;
  created_at?: unknown;
  quantity?: string | number;
  /** Label of the price. */
  priceType?: string;
  price?: string | number;
  /** The lines in the sheet. `type` names the field of `value` that is shown. */
  children?: readonly { label?: string; value?: { type?: string } }[];
  /** The lines in the sheet for an order of US stocks. */
  orderDetails?: readonly { label?: string; value?: unknown; isCurrencyText?: boolean }[];
  isUSStock?: boolean;
  /** Whether a press opens the sheet. Otherwise it runs the layout's action. */
  hasChildren?: boolean;
  handleOnPress?: () => unknown;
  isCancellable?: boolean;
  onCancel?: () => unknown;
  isModifiable?: boolean;
  onModify?: () => unknown;
  isRealtimeTransaction?: boolean;
}

const colours: Readonly<Record<string, TextColour>> = {
  Completed: 'green11',
  Successful: 'green11',
  Scheduled: 'green11',
  'In-Progress': 'pending',
  Open: 'pending',
  Pending: 'pending',
  'Partially Executed': 'pending',
  Rejected: 'error',
  Cancelled: 'error',
  Failed: 'error',
};

function factsOf({ isUSStock, orderDetails = [], children = [] }: ShareOrderCardProps): readonly Fact[] {
  if (isUSStock)
    return orderDetails.map(({ label = '', value, isCurrencyText }) => ({
      label,
      value: (isCurrencyText ? '$' : '') + textOf(value ?? '--'),
    }));
  return children.map(({ label = '', value }) => {
    const shown = value?.type ? readPath(value, value.type) : undefined;
    const time = value?.type === 'date' && indianTime(shown, 'DD MMM YY, h:mm A');
    return { label, value: time || textOf(shown ?? '--') };
  });
}

function log(props: ShareOrderCardProps) {
  const stock = {
    buttonText: 'View Details',
    assetClass: 'US Stocks',
    status: props.orderStatus,
    type: props.orderType,
    assetName: props.assetName,
    currency: '$',
  };
  const order_status = props.isRealtimeTransaction ? 'REAL_TIME' : 'NON_REAL_TIME';
  logService({
    name: 'Order Card Details Clicked',
    allProperties: props.isUSStock ? stock : { order_status },
  });
}

const Heading = ({ assetName = '', assetIcon, line }: ShareOrderCardProps & { line?: string }) => (
  <AssetHeading
    logo={<CoinIcon src={assetIcon} alt={assetName.trim().split(/\s+/).at(-1)} size="sm" />}
    title={assetName}
    titleProps={{ variant: 'title2' }}
    subTitle={line}
  />
);

const Badges = ({ orderStatus = '', orderType = '' }: ShareOrderCardProps) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
    <GenericBadge
      title={orderStatus}
      color={own(colours, orderStatus) ?? 'grey01_black04'}
      backgroundColor="black11"
      size="lg"
      radius="sm"
      weight={400}
    />
    <GenericBadge
      title={orderType === 'Sip' ? 'SIP' : orderType}
      color="grey01_black04"
      backgroundColor="black11"
      size="lg"
      radius="sm"
      weight={400}
    />
  </View>
);

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
    <Text variant="label1" color="grey01_black04" flexShrink={1}>
      {label}
    </Text>
    <Text variant="label1" weight={700} textAlign="right" flexShrink={1}>
      {children}
    </Text>
  </View>
);

const button = {
  textVariant: 'title2',
  iconSize: 'xs',
  iconPosition: 'left',
  spacingBetween: '2b',
  wrapperProps: { role: 'button', hitSlop: 12 },
} as const;

/**
 * An order at an Indian exchange. The layout tells whether it can be cancelled or changed, and brings the actions for
 * that.
 */
export const ShareOrderCard = widget<Omit<ShareOrderCardProps, 'children'>>('IeOrderCard', {}, (given) => {
  const props = given as ShareOrderCardProps;
  const { orderDetails, hasChildren, handleOnPress, isCancellable, isModifiable } = props;
  const [isOpen, setOpen] = useState(false);
  const canOpen = !!props.children?.length || !!orderDetails;
  const press = () => {
    log(props);
    return hasChildren ? setOpen(true) : handleOnPress?.();
  };
  const cancel = () => {
    setOpen(false);
    return props.onCancel?.();
  };
  const day = indianTime(props.created_at, 'DD MMM YY');
  return (
    <>
      <Card
        color="black01"
        radius="md"
        p="sm"
        gap={12}
        onClick={canOpen ? press : undefined}
        role={canOpen ? 'button' : undefined}
      >
        <Heading {...props} line={props.expiry} />
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 }}>
          <Badges {...props} />
          <Text variant="label2" weight={700} color="grey01_black04" textAlign="right" flexShrink={1}>
            {`${day} | Qty: ${props.quantity ?? '--'}`}
          </Text>
        </View>
        <Line label={props.priceType ?? ''}>{formatCurrency(props.price) || '--'}</Line>
      </Card>
      <BottomSheet isVisible={isOpen} onClose={() => setOpen(false)} accessibilityLabel={props.assetName}>
        <View style={{ gap: 16 }}>
          <Heading {...props} line={props.expiryBottomSheet} />
          <Badges {...props} />
          <Hr color="black02" />
          {factsOf(props).map(({ label, value }, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same label
            <Line key={i} label={label}>
              {value}
            </Line>
          ))}
          {(isCancellable || isModifiable) && (
            <>
              <Hr color="black02" />
              <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
                {isCancellable && (
                  <IconWithText
                    {...button}
                    icon="circled_cross_red"
                    text="Cancel"
                    textColor="error"
                    onClick={cancel}
                  />
                )}
                {isModifiable && (
                  <IconWithText
                    {...button}
                    icon="edit_blue"
                    text="Modify"
                    textColor="blue01"
                    onClick={props.onModify}
                  />
                )}
              </View>
              <Hr color="black02" />
            </>
          )}
        </View>
      </BottomSheet>
    </>
  );
});
