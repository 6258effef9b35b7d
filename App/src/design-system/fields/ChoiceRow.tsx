import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { ProfileListCard } from '@/design-system/cards/ProfileListCard';
import { FieldLabel } from './FieldLabel';

interface ChoiceRowProps {
  label: string;
  /** Nothing while there is no choice yet. */
  value: string | undefined;
  /** Shown until something is chosen. */
  placeholder?: string;
  /** What is wrong with the choice. It takes the label's place. */
  error?: string;
  isDisabled?: boolean;
  onClick: () => unknown;
}

export const Caption = ({ children }: { children: string }) => (
  <Text variant="label1" weight={700} color="grey01_black04">
    {children}
  </Text>
);

/** A question with the user's answer below. A press opens the sheet where the answer can be changed. */
export const ChoiceRow = ({
  label,
  value,
  placeholder = 'Select',
  error,
  isDisabled = false,
  onClick,
}: ChoiceRowProps) => {
  const title = value || placeholder;
  return (
    <View>
      <FieldLabel title={label} error={error} />
      <ProfileListCard
        title={title}
        titleVariant="header4"
        titleAccessLabel={label ? `${label}: ${title}` : title}
        titleColor={isDisabled || !value ? 'grey01_black04' : 'white'}
        iconRight={isDisabled ? undefined : 'right_triangle_arrow_white'}
        iconRightSize="xxxxs"
        onClick={isDisabled ? undefined : onClick}
      />
    </View>
  );
};
