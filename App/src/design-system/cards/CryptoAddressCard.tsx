/*
 * Shows a named address with its coin logo in one of two layouts, both built from the same pieces,
 * `heading` and `rest`. The plain layout stacks them in a card; the accordion passes them as
 * children to `CollapsibleCard`, which then keeps the open state. The description lies outside
 * either card.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Hr } from '@/design-system/basics/Hr';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { PillAction } from '@/design-system/theme/vocabulary';
import { CollapsibleCard } from './CollapsibleCard';

export interface CryptoAddressCardProps {
  /** Address of the coin's logo. */
  icon: string;
  /** The name that the user gave to the address. */
  title: string;
  /** The address itself. */
  subTitle: string;
  /** "accordion" hides the address until the card is pressed. */
  type?: string;
  /**
   * An empty or missing label leaves out the button and the line above it.
   */
  ctaLabel?: string;
  action?: PillAction;
  onPillClick?: (label: string) => unknown;
  /** A press on the address of an accordion. */
  onClick?: (event?: unknown) => unknown;
  /** Stands under the card. */
  description?: string;
}

/** An address outside of the app to which coins can be sent. */
export const CryptoAddressCard = widget<CryptoAddressCardProps>(
  'CryptoAddressCard',
  { required: ['icon', 'title', 'subTitle'] },
  ({ icon, title, subTitle, ctaLabel, action = 'critical', description = '', ...props }) => {
    // Any other value, or none, gives the plain card with the address in view.
    const isAccordion = props.type === 'accordion';
    // The logo is hidden from screen readers because the title beside it says the same.
    const heading = (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(3) }}>
        <View aria-hidden>
          <CoinIcon src={icon} alt={title} />
        </View>
        <Text variant="label1" weight={700} flexShrink={1}>
          {title}
        </Text>
      </View>
    );
    // The address takes presses only in the accordion; in the plain card `onClick` is not used.
    const rest = (
      <>
        <Card pl="13b" pr="4b" pb="4b">
          <Text
            variant="title3"
            weight={700}
            color="grey01_black04"
            onClick={isAccordion ? props.onClick : undefined}
          >
            {subTitle}
          </Text>
        </Card>
        {!!ctaLabel && (
          <>
            <Hr color="black02" />
            <Card py="1b">
              <Pills variant="ghost" size="lg" label={ctaLabel} action={action} onClick={props.onPillClick} />
            </Card>
          </>
        )}
      </>
    );
    // `CollapsibleCard` takes one header child by default, so the heading stays visible and the
    // `View` with the rest becomes the body.
    return (
      <View style={{ gap: space(2) }}>
        {isAccordion ? (
          <CollapsibleCard isChildrenFluid iconAlign="center">
            {heading}
            <View>{rest}</View>
          </CollapsibleCard>
        ) : (
          <Card color="black01">
            <Card p="4b">{heading}</Card>
            {rest}
          </Card>
        )}
        <Text variant="title3" weight={700} color="grey01_black04" textAlign="center">
          {description}
        </Text>
      </View>
    );
  },
);
