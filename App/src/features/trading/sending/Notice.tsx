import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

const warnings = (coin: string) => [
  'Please double check your address before adding it. Currency sent to the wrong address would be lost forever',
  `Please make sure you add a ${coin} address. Sending to any other currency address other than ${coin} would lead to loss of your currency.`,
  `Make sure you are sending to an address on the ${coin} chain. Sending to any other chain can lead to loss of currency.`,
];

interface NoticeProps {
  title: string;
  currency: string;
  isVisible: boolean;
  onClose: () => void;
  onAgree: () => void;
}

/** What the user has to know before coins leave the app. */
export const Notice = ({ title, currency, onAgree, ...sheet }: NoticeProps) => (
  <BottomSheet {...sheet}>
    <View style={{ gap: 16 }}>
      <Text variant="header3" weight={800}>
        {title}
      </Text>
      {warnings(currency.toUpperCase()).map((words) => (
        <Text key={words} variant="body" color="grey01_black04">
          {words}
        </Text>
      ))}
      <Button title="I Agree" isButtonFluid onClick={onAgree} />
    </View>
  </BottomSheet>
);
