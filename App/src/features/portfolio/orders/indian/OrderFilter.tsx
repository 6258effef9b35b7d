import { useState } from 'react';
import { View } from 'react-native';
import { logService } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { RadioInput } from '@/design-system/fields/RadioInput';
import { TransactionFilterPill } from '@/design-system/fields/TransactionFilterPill';

export interface FilterSection {
  /** Title of the section, and the name under which its selection is sent. */
  label: string;
  selectType?: 'single' | 'multiple';
  items?: readonly { label: string; value: string }[];
}
/** The chosen values of each section. */
export type Selection = Readonly<Record<string, readonly string[]>>;

interface OrderFilterProps {
  sections: readonly FilterSection[];
  onApply: (selection: Selection) => void;
}

const log = (name: string, more?: object) => logService({ name, allProperties: { page: 'ORDERS', ...more } });

const NONE: Selection = {};

/** A pill, and the sheet in which the user says which orders they want to see. */
export function OrderFilter({ sections, onApply }: OrderFilterProps) {
  const [isOpen, setOpen] = useState(false);
  const [chosen, choose] = useState(NONE);
  const [applied, setApplied] = useState(NONE);
  const isApplied = chosen === applied && applied !== NONE;

  const show = (next: boolean) => {
    log('Filter Button Clicked', { assetClass: 'CRYPTO' });
    setOpen(next);
  };
  const apply = (selection: Selection) => {
    choose(selection);
    setApplied(selection);
    onApply(selection);
  };
  const clear = () => {
    log('Clear Filter Clicked');
    if (chosen !== NONE || applied !== NONE) apply(NONE);
    // the sheet stays open, because the user may want to choose other filters
    setOpen(true);
  };
  const toggle = (label: string, value: string) => {
    const values = chosen[label] ?? [];
    const next = values.includes(value) ? values.filter((each) => each !== value) : [...values, value];
    choose({ ...chosen, [label]: next });
  };
  return (
    <TransactionFilterPill
      title="Orders Filter"
      count={Object.values(applied).flat().length}
      isVisible={isOpen}
      onClick={show}
      onClear={clear}
    >
      {sections.map(({ label, selectType, items = [] }) => (
        <View key={label} style={{ gap: 12 }}>
          <Text variant="title3" weight={700}>
            {label}
          </Text>
          <View
            role={selectType === 'single' ? 'radiogroup' : 'group'}
            style={{ flexDirection: 'row', flexWrap: 'wrap', gap: selectType === 'single' ? 24 : 8 }}
          >
            {items.map((item) =>
              selectType === 'single' ? (
                <RadioInput
                  key={item.value}
                  label={item.label}
                  isSelected={chosen[label]?.includes(item.value)}
                  onClick={() => {
                    log('Filter Radio Selection Clicked', { type: item.value });
                    choose({ ...chosen, [label]: [item.value] });
                  }}
                />
              ) : (
                <Pills
                  key={item.value}
                  label={item.label}
                  size="lg"
                  variant="secondary"
                  isActive={chosen[label]?.includes(item.value) === true}
                  onClick={() => toggle(label, item.value)}
                />
              ),
            )}
          </View>
        </View>
      ))}
      <Button
        title={isApplied ? 'Applied Filters!' : 'Apply Filters'}
        isButtonFluid
        onClick={() => {
          if (isApplied) return;
          const [type] = chosen['Transaction Type'] ?? [];
          log('Apply Filter Button Clicked', { assetClass: 'CRYPTO', type });
          apply(chosen);
          setOpen(false);
        }}
      />
    </TransactionFilterPill>
  );
}
