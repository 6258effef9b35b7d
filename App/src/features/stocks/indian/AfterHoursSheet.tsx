import { View } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

export interface AfterHours {
  title?: TextRecord;
  subTitle?: TextRecord;
  button?: ButtonProps;
}

interface AfterHoursSheetProps {
  isVisible: boolean;
  content?: AfterHours;
  /** Called when the user wants to order all the same. */
  onClickFunction: () => unknown;
  onClose: () => unknown;
}

/** Tells that the exchange is closed, before the user orders. */
export const AfterHoursSheet = ({ content = {}, ...props }: AfterHoursSheetProps) => (
  <BottomSheet isVisible={props.isVisible} onClose={props.onClose}>
    <View style={{ gap: 8, marginBottom: 24 }}>
      <Text variant="header3" weight={800} textAlign="center" {...content.title} />
      <Text variant="body" color="grey01_black04" textAlign="center" {...content.subTitle} />
    </View>
    <Button title="Continue" isButtonFluid {...content.button} onClick={props.onClickFunction} />
  </BottomSheet>
);
