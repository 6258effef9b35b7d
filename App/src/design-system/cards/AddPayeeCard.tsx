/*
 * Writes the account number and, if known, the bank's name into one sentence that tells the user
 * where to add the payee. The text column takes 80% of the width, while the picture lies
 * absolutely in the bottom right corner and so takes no room in the layout. A press action adds a
 * "Know how" row below the sentence.
 */
import { View } from 'react-native';
import { Box } from '@/design-system/basics/Box';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CardColour, IconName, TextColour } from '@/design-system/theme/vocabulary';

export interface AddPayeeCardProps {
  /**
   * A string keeps its spaces and leading zeros. A number cannot hold them and is printed by
   * `String()`.
   */
  accountNo: string | number;
  /**
   * Decides the wording: with a name the sentence says "on the … netbanking app", without one it
   * says "on your netbanking app".
   */
  bankName?: string;
  image?: string;
  imageWidth?: number;
  /**
   * Also the least height of the box around the text. The picture is placed absolutely and adds no
   * height itself, so a short sentence would otherwise leave the card lower than the picture.
   */
  imageHeight?: number;
  backgroundColor?: CardColour;
  textColor?: TextColour;
  icon?: IconName;
  /**
   * Only the words "Know how" carry the press, not the card or the arrow beside them.
   */
  onClick?: () => unknown;
  accountNumberAccessLabel?: string;
}

/** Shows the account to which the user sends money from their own bank. */
export const AddPayeeCard = widget<AddPayeeCardProps>(
  'AddPayeeCard',
  {
    required: ['accountNo'],
    fetched: {
      bankName: 'text',
      image: 'text',
      imageWidth: 'number',
      imageHeight: 'number',
      onClick: 'function',
    },
  },
  ({ accountNo, bankName, textColor = 'white_white', onClick, ...props }) => {
    // Shared by account number and bank name so that both stand out alike. `as const` keeps the
    // literal types, which a plain object would widen to `string`.
    const strong = { variant: 'title3', weight: 800, color: textColor } as const;
    return (
      <Card color={props.backgroundColor} width="100%">
        <Box p="4b" pb="3b" style={{ minHeight: props.imageHeight }}>
          {!!props.image && (
            <View style={{ position: 'absolute', bottom: 0, right: space(3) }}>
              <Image
                src={props.image}
                width={props.imageWidth}
                height={props.imageHeight}
                alt="Add Payee Card Image"
              />
            </View>
          )}
          <View style={{ width: '80%', gap: space(6), alignItems: 'flex-start' }}>
            <Text variant="title3" color={textColor}>
              Add payee to account no.{' '}
              <Text {...strong} accessibilityLabel={props.accountNumberAccessLabel}>
                {String(accountNo)}
              </Text>{' '}
              on {bankName ? 'the ' : 'your '}
              {!!bankName && <Text {...strong}>{bankName}</Text>} netbanking app or website using the details
              below.
            </Text>
            {onClick && (
              <Box flexDirection="row" alignItems="center">
                <Text variant="title3" weight={700} color={textColor} mr="1b" onClick={onClick}>
                  Know how
                </Text>
                <Icon name={props.icon ?? 'right_triangle_arrow_white'} size="xxxs" sameForLight />
              </Box>
            )}
          </View>
        </Box>
      </Card>
    );
  },
);
