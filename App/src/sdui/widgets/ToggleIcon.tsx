import { setEntries, setEntryAt } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { widget } from '@/design-system/frame/widget';

export interface ToggleIconProps {
  /** The entry that is switched. Until it exists, it counts as on. */
  stateKey: string;
  trueIcon?: IconProps['name'];
  falseIcon?: IconProps['name'];
  /** Full addresses, which win over the names. */
  trueIconSrc?: string;
  falseIconSrc?: string;
  iconSize?: IconProps['size'];
  /** The icon for "on" has no variant for the light theme. */
  sameForLight?: boolean;
  /** An entry that gets the time of each press, for what has to follow them. */
  changeKey?: string;
  /** Gets what the entry held before. */
  onClick?: (before: { value: unknown }) => unknown;
}

/** An icon that switches an entry of the component state on and off. */
export const ToggleIcon = widget<ToggleIconProps>(
  'ToggleIcon',
  { required: ['stateKey'] },
  ({ stateKey, changeKey, onClick, sameForLight = true, ...props }) => {
    const held = useStore((_, entry) => entry(stateKey));
    const isOn = Boolean(held ?? true);
    const toggle = () => {
      setEntryAt(stateKey, !isOn);
      if (changeKey) setEntries({ [changeKey]: Date.now() });
      return onClick?.({ value: held ?? {} });
    };
    return (
      <Icon
        name={isOn ? props.trueIcon : props.falseIcon}
        src={isOn ? props.trueIconSrc : props.falseIconSrc}
        size={props.iconSize}
        sameForLight={isOn && sameForLight}
        accessibilityLabel={props.accessibilityLabel}
        isPadding
        onClick={toggle}
      />
    );
  },
);
