import { useState } from 'react';
import { View } from 'react-native';
import { isSameWord } from '@/core/records';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { SwitchGroupPills } from '@/design-system/fields/SwitchGroupPills';
import { type OrderType, OrderTypeSheet } from './OrderTypeSheet';

/** An order type that the user can choose. Its label also identifies it. */
export interface OrderChoice extends OrderType {
  label: string;
  isEnabled?: boolean;
  isEnabledErrMsg?: string;
}

interface OrderTypesProps {
  title?: string;
  types: readonly OrderChoice[];
  chosen: string;
  /** Label of the order type that has the badge "New". */
  newest?: string;
  onChoose: (type: OrderChoice) => void;
}

/** The buttons for the order type, with an icon that opens the explanations. */
export function OrderTypes({ title = '', types, chosen, newest = 'SIP', onChoose }: OrderTypesProps) {
  const [isExplained, setExplained] = useState(false);
  const hasExplanations = types.some((type) => type.descriptionTitle || type.descriptionInfo);
  return (
    <View style={{ gap: 12 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
        <Text variant="title3" weight={700} color="grey01_black04">
          {title}
        </Text>
        {hasExplanations && (
          <Icon
            name="info_grey01"
            size="xxs"
            isPadding
            accessibilityLabel="What these mean"
            onClick={() => setExplained(true)}
          />
        )}
      </View>
      <SwitchGroupPills>
        {types.map((type) => {
          const { label, isEnabled = true } = type;
          if (!label) return null;
          const isChosen = isSameWord(label, chosen);
          const choose = () => (isChosen ? undefined : onChoose(type));
          return (
            <Pills
              key={label}
              label={label}
              size="lg"
              isFluid
              variant={isChosen ? 'quaternary' : 'quinary'}
              isActive={isChosen}
              isDisabled={!isEnabled}
              badgeLabel={isSameWord(label, newest) ? 'New' : undefined}
              hasClickFeedback={!isChosen}
              onClick={choose}
              onDisabledClick={choose}
            />
          );
        })}
      </SwitchGroupPills>
      <OrderTypeSheet
        title={title}
        types={types}
        isVisible={isExplained}
        onClose={() => setExplained(false)}
      />
    </View>
  );
}
