/*
 * Lists the details of a bank account one below the other, each with an icon to copy it, and a
 * footer if there is a text for it. The card does not touch the clipboard: a press on an icon
 * passes value and label, in this order, to `onIconClick`, which has to do the copying.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CardColour } from '@/design-system/theme/vocabulary';

export interface BeneficiaryCardProps {
  /**
   * Drawn in the order given. A missing label becomes an empty text, which is also what the
   * handler then gets. The screen reader hears label and value as one phrase: "Name" and "Asha"
   * give "Name Asha", and without a label just "Asha". The copy icon is called "Copy Name", or
   * "Copy Asha" where there is no label.
   */
  beneficiaryCardItems: readonly { label?: string; value: string }[];
  /** The user wants to copy that value. */
  onIconClick: (value: string, label: string) => unknown;
  /**
   * Empty or missing, it takes the whole lower part of the card with it.
   */
  footerText?: string;
  footerTextAccessLabel?: string;
  /**
   * Colours the outer card, `black01` by default. The line under the details keeps its own colour,
   * `black02`.
   */
  backgroundColor?: CardColour;
}

/** The bank account that money is to be sent to. */
export const BeneficiaryCard = widget<BeneficiaryCardProps>(
  'BeneficiaryCard',
  {
    required: ['beneficiaryCardItems', 'onIconClick'],
    fetched: { beneficiaryCardItems: 'object', onIconClick: 'function', footerText: 'text' },
  },
  ({ beneficiaryCardItems, onIconClick, footerText, backgroundColor = 'black01', ...props }) => (
    <Card color={backgroundColor} testId={props.testId}>
      <Card radius="zero" borderBottomColor="black02" px="sm" pt="lg" pb="lg" gap={space(6)}>
        {inOrder(beneficiaryCardItems, ({ label = '', value = '' }) => (
          <View style={{ gap: space(1) }}>
            <Text variant="label2" weight={700} color="grey02_black04">
              {label}
            </Text>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(2) }}>
              <Text weight={700} flexShrink={1} accessibilityLabel={`${label} ${value}`.trim()}>
                {value}
              </Text>
              <Icon
                name="copy_blue"
                size="xxs"
                sameForLight
                accessibilityLabel={`Copy ${label || value}`.trim()}
                onClick={() => onIconClick(value, label)}
              />
            </View>
          </View>
        ))}
      </Card>
      {!!footerText && (
        <Card px="4b" py="3b">
          <Text
            variant="label2"
            weight={700}
            color="grey02_black04"
            accessibilityLabel={props.footerTextAccessLabel}
          >
            {footerText}
          </Text>
        </Card>
      )}
    </Card>
  ),
);
