import { View } from 'react-native';
import { readPath, recordsIn } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { RiskoMeter, type RiskoMeterProps } from '@/design-system/cards/RiskoMeter';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

const close = () => setEntries({ showRiskoMeter: false });

interface RiskSheetProps {
  /** The page with the text about the risk is loading. */
  isLoading: boolean;
  /** Loads that page again. */
  onRetry: () => unknown;
  onUnderstood: () => unknown;
}

/** What the user has to read before they buy a risky coin. */
export function RiskSheet(props: RiskSheetProps) {
  const isVisible = useStore((_, entry) => entry('showRiskoMeter') === true);
  return (
    <BottomSheet isVisible={isVisible} onClose={close} accessibilityLabel="The risk of this coin">
      <Risk {...props} />
    </BottomSheet>
  );
}

function Risk({ isLoading, onRetry, onUnderstood }: RiskSheetProps) {
  const data = useStore((_, entry) => entry('riskoMeterData'));
  const status = readPath(data, 'coin_risk_status');
  const pages = readPath(data, 'pages');
  if (status && Array.isArray(pages))
    return (
      <RiskoMeter status={status as RiskoMeterProps['status']} onClick={onUnderstood}>
        {recordsIn<{ title?: string; description?: string }>(pages).map(({ title, description }) => (
          <View key={title} style={{ gap: 8 }}>
            <Text variant="header3" weight={800} textAlign="center">
              {title}
            </Text>
            <Text variant="value4" color="grey12" textAlign="center">
              {description}
            </Text>
          </View>
        ))}
      </RiskoMeter>
    );
  if (isLoading) return <Shimmer style={{ height: 360, borderRadius: 16 }} />;
  return (
    <View style={{ gap: 16 }}>
      <Text variant="header3" weight={800} textAlign="center">
        This is a risky coin
      </Text>
      <Text variant="value4" color="grey12" textAlign="center">
        We could not load what you should know before you buy it.
      </Text>
      <Button title="Try again" isButtonFluid onClick={onRetry} />
      <Button title="Close" variant="secondary" isButtonFluid onClick={close} />
    </View>
  );
}
