import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { ifRead } from '@/design-system/frame/usePress';
import { space } from '@/design-system/theme/spacing';
import { BottomSheet } from './BottomSheet';

interface QuestionProps {
  isOpen: boolean;
  title: string;
  words?: string;
  /** What the buttons say. */
  yes?: string;
  no?: string;
  /**
   * The user has said yes. The sheet stays until its owner closes it, so that the user can try again when the action
   * fails.
   */
  onYes: () => unknown;
  /** The user has said no, or has closed the sheet. */
  onNo: () => unknown;
  /** What the user should know before they answer, such as figures. */
  children?: ReactNode;
}

/** Asks the user to confirm an action. The button that changes nothing stands out. */
export const Question = ({ yes = 'Yes', no = 'No', ...props }: QuestionProps) => (
  <BottomSheet isVisible={props.isOpen} onClose={props.onNo} accessibilityLabel={props.title}>
    <View style={{ gap: space(8) }}>
      <View style={{ gap: 8 }}>
        <Text variant="header4" weight={700} textAlign="center">
          {props.title}
        </Text>
        {!!props.words && (
          <Text variant="body" color="grey01_black04" textAlign="center">
            {props.words}
          </Text>
        )}
      </View>
      {props.children}
      <View style={{ gap: 8 }}>
        <Button title={yes} variant="secondary" isButtonFluid onClick={ifRead(props.onYes)} />
        <Button title={no} isButtonFluid onClick={props.onNo} />
      </View>
    </View>
  </BottomSheet>
);
