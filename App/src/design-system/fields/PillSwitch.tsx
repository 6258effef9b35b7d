import { Pills } from '@/design-system/basics/Pills';
import { SwitchGroupPills } from './SwitchGroupPills';

interface PillSwitchProps<L extends string> {
  labels: readonly L[];
  chosen: string | undefined;
  onChoose: (label: L, index: number) => void;
}

/** A few choices side by side in one frame, of which one is chosen. */
export const PillSwitch = <L extends string>({ labels, chosen, onChoose }: PillSwitchProps<L>) => (
  <SwitchGroupPills>
    {labels.map((label, i) => (
      <Pills
        key={label}
        label={label}
        size="lg"
        isFluid
        variant={label === chosen ? 'quaternary' : 'quinary'}
        isActive={label === chosen}
        onClick={() => onChoose(label, i)}
      />
    ))}
  </SwitchGroupPills>
);
