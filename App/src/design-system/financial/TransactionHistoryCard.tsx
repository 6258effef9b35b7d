/*
 * Draws a transaction as a heading with logo, label and status on one side, and date and amount on
 * the other. The variant is looked up in a table for the status words and their colour, each of
 * which the caller can replace. An optional title stands above the row within the same press area,
 * while an optional pill button stands below it, outside that area.
 */
import { own } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Hr } from '@/design-system/basics/Hr';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { IconName, TextColour, TransactionStatus } from '@/design-system/theme/vocabulary';
import { AssetHeading } from './kit/AssetHeading';
import { money } from './kit/figures';
import { RowFigures } from './kit/RowFigures';

export interface TransactionHistoryCardProps {
  label: string;
  /**
   * Picks the default words and colour of the status. It affects nothing else: the icon and the
   * sign of the price are up to the caller.
   */
  variant: TransactionStatus;
  /**
   * Required even when assetSrc is given, although the logo is then drawn instead.
   */
  icon: IconName;
  dateTime: string;
  /**
   * Formatted together with the currency by money just before it is drawn.
   */
  price: string | number;
  currency?: string;
  /** Text and colour of the status, in place of those of the variant. */
  transactionStatus?: string;
  /**
   * Independent of transactionStatus: a pending entry with the text "With your bank" and no colour
   * here keeps the pending colour. An empty colour also falls back to the variant's, whereas an
   * empty status text is kept and hides the variant's words.
   */
  transactionStatusColor?: TextColour;
  /** Address of a logo, drawn in place of the icon. */
  assetSrc?: string;
  /**
   * Describes the logo; the label is used when this is left out.
   */
  assetAlt?: string;
  sameForLight?: boolean;
  /**
   * Adds a heading of up to four lines and a rule above the row. An empty string adds neither.
   */
  cardTitle?: string;
  cardTitleLabel?: string;
  /**
   * Covers the heading and the row, but not the pill.
   */
  onClick?: (event?: unknown) => unknown;
  /**
   * The pill is drawn only if this is not empty; onPillClick alone does not bring it up.
   */
  pillLabel?: string;
  onPillClick?: (event?: unknown) => unknown;
  labelAccessLabel?: string;
  statusAccessLabel?: string;
  dateTimeAccessLabel?: string;
  priceAccessLabel?: string;
}

/**
 * Typed as a full record, so a new TransactionStatus does not compile until it has words and a
 * colour here. Debited and credited share the colour of completed.
 */
const statuses: Record<TransactionStatus, readonly [words: string, color: TextColour]> = {
  completed: ['Completed', 'green11'],
  initiated: ['Initiated', 'action'],
  pending: ['Pending', 'pending'],
  failed: ['Failed', 'error'],
  timeout: ['Timeout', 'error'],
  rejected: ['Rejected', 'error'],
  debited: ['Debited', 'green11'],
  credited: ['Credited', 'green11'],
};

/** A transaction: money or an asset that the user has received or sent. */
export const TransactionHistoryCard = widget<TransactionHistoryCardProps>(
  'TransactionHistoryCard',
  {
    required: ['label', 'icon', 'variant', 'dateTime', 'price'],
    fetched: { label: 'text', icon: 'text', variant: 'text', dateTime: 'text', price: 'text' },
  },
  ({ label, variant, icon, price, currency, cardTitle, pillLabel, ...props }) => {
    // Needed only for the disc behind the icon, whose colour differs between the dark theme and
    // the rest.
    const { theme } = useTheme();
    // The variant can arrive as fetched text, outside the type. If the lookup yields nothing, the
    // empty array leaves words and colour undefined instead of failing on the destructuring, and
    // the row is still drawn with whatever status the caller gave.
    const [words, color] = own(statuses, variant) ?? [];
    return (
      <Card color="black01">
        <Touchable onClick={props.onClick} role="button">
          {!!cardTitle && (
            <>
              <Card p="4b">
                <Text weight={700} numberOfLines={4} accessibilityLabel={props.cardTitleLabel}>
                  {cardTitle}
                </Text>
              </Card>
              <Hr />
            </>
          )}
          <Card flexDirection="row" alignItems="center" gap={space(3)} p="4b">
            <AssetHeading
              logo={
                props.assetSrc ? (
                  <CoinIcon
                    src={props.assetSrc}
                    alt={props.assetAlt ?? label}
                    size="lg"
                    sameForLight={props.sameForLight}
                  />
                ) : (
                  <Card color={theme === 'dark' ? 'black02' : 'black1'} radius="xxl" p="xsm">
                    <Icon name={icon} size="xxs" />
                  </Card>
                )
              }
              title={label}
              titleProps={{ numberOfLines: 2, accessibilityLabel: props.labelAccessLabel }}
              subTitle={props.transactionStatus ?? words}
              subTitleProps={{
                color: props.transactionStatusColor || color,
                accessibilityLabel: props.statusAccessLabel,
              }}
            />
            <RowFigures>
              <Text
                variant="label2"
                weight={700}
                color="grey01_black04"
                accessibilityLabel={props.dateTimeAccessLabel}
              >
                {props.dateTime}
              </Text>
              <Text variant="value3" weight={800} accessibilityLabel={props.priceAccessLabel}>
                {money(price, currency)}
              </Text>
            </RowFigures>
          </Card>
        </Touchable>
        {!!pillLabel && (
          <Card px="4b" pb="4b">
            <Button
              variant="tertiary"
              isButtonFluid
              title={pillLabel}
              accessibilityLabel={`${pillLabel}CTA`}
              onClick={props.onPillClick}
            />
          </Card>
        )}
      </Card>
    );
  },
);
