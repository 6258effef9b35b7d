import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon, spokenName } from '@/design-system/basics/Icon';
import { PressableView } from '@/design-system/frame/PressableView';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName } from '@/design-system/theme/vocabulary';
import { Field } from './Field';
import { useFieldText } from './useFieldText';

export interface SearchInputProps {
  /** Wins over the text in the store, also when it is empty. */
  value?: string;
  stateKey?: string;
  placeholder?: string;
  autoFocus?: boolean;
  onChange?: (text: string) => unknown;
  /** Without it the icon shows as long as there is a typed text. */
  showIcon?: boolean;
  iconName?: IconName;
  /** Instead of emptying the field. */
  onIconClick?: (event: unknown) => unknown;
  textSelectionColor?: CardColour;
}

/** A search field, with a cross that empties it. */
export const SearchInput = widget<SearchInputProps>(
  'SearchInput',
  {},
  ({ value, stateKey, placeholder, onChange, showIcon, onIconClick, ...props }) => {
    const { theme, card } = useTheme();
    const [isTyped, setTyped] = useState(false);
    const stored = useLive(stateKey, '');
    const { text, change } = useFieldText({
      value: value ?? stored,
      isOwned: value === undefined && !!stateKey,
      onChange,
    });
    const field = useRef<TextInput>(null);
    const clear = () => {
      setTyped(false);
      change('');
      field.current?.focus();
    };
    return (
      <Card
        testId={props.testId}
        color={theme === 'light' ? 'blue09' : 'white'}
        radius="md"
        flexDirection="row"
        alignItems="center"
      >
        <Field
          ref={field}
          value={text}
          isOwned
          fontSize="sm"
          color="black01"
          selectionColor={card[props.textSelectionColor ?? 'blue08']}
          placeholder={placeholder}
          placeholderColor="black03"
          accessibilityLabel={props.accessibilityLabel ?? placeholder ?? 'Search'}
          autoFocus={props.autoFocus}
          onChange={(typed) => {
            setTyped(true);
            change(typed);
          }}
        />
        {(showIcon ?? (isTyped && text !== '')) && (
          <PressableView
            role="button"
            accessibilityLabel={props.iconName ? spokenName(props.iconName) : 'Clear'}
            onClick={onIconClick ?? clear}
            style={{ height: space(14), justifyContent: 'center', paddingRight: space(4) }}
          >
            <Icon name={props.iconName ?? 'circled_close_grey'} size="sm" />
          </PressableView>
        )}
      </Card>
    );
  },
);
