import { View } from 'react-native';
import { Caption } from './ChoiceRow';
import { Dropdown } from './Dropdown';

interface ListChoiceProps {
  label: string;
  options?: readonly { label: string; value: string }[];
  /** Nothing while there is no choice yet. */
  value: string | undefined;
  onSelect: (value: string) => void;
}

/** A question with more possible answers than the page has room for. */
export const ListChoice = ({ label, options = [], value, onSelect }: ListChoiceProps) => (
  <View role="group" accessibilityLabel={label} style={{ gap: 8 }}>
    <Caption>{label}</Caption>
    <Dropdown
      label="Select"
      labelColor="grey01_black04"
      optionsTitle={label}
      options={options}
      selected={value}
      hideClearCTA
      onSelect={(chosen) => onSelect(String(chosen))}
    />
  </View>
);
