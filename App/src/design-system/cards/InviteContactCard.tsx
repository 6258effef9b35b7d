import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';

export interface InviteContactCardProps {
  name: string;
  mobileNumber: string | number;
  pillLabel?: string;
  isPillDisabled?: boolean;
  onPillClick?: (label: string) => unknown;
}

/** The first letters of the first two words. */
export const initials = (name: string) =>
  name
    .split(' ')
    .slice(0, 2)
    .map((word) => [...word][0] ?? '')
    .join('');

/** Somebody from the phone's contacts, who can be invited. */
export const InviteContactCard = widget<InviteContactCardProps>(
  'InviteContactCard',
  {
    required: ['name', 'mobileNumber'],
    fetched: { name: 'text', mobileNumber: 'number' },
    // kept as a text, because a phone number may begin with "+" or 0
    kinds: { name: 'text', mobileNumber: 'text' },
  },
  ({ name, mobileNumber, pillLabel, isPillDisabled, onPillClick, testId }) => (
    <View testID={testId} style={{ flexDirection: 'row', alignItems: 'center', gap: space(3) }}>
      <View aria-hidden>
        <Card
          color="black03"
          radius="xxl"
          width={space(11)}
          height={space(11)}
          alignItems="center"
          justifyContent="center"
        >
          <Text variant="label1" weight={700}>
            {initials(name)}
          </Text>
        </Card>
      </View>
      <View style={{ flex: 1, gap: space(1) }}>
        <Text weight={700} numberOfLines={1}>
          {name}
        </Text>
        <Text variant="label2" weight={700}>
          {String(mobileNumber)}
        </Text>
      </View>
      <Pills
        label={pillLabel}
        accessibilityLabel={pillLabel && `${pillLabel} ${name}`}
        isDisabled={isPillDisabled}
        onClick={onPillClick}
      />
    </View>
  ),
);
