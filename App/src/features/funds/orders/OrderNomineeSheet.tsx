import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { openNominees } from './buy';
import { logFundEvent, tradeType } from './fundEvent';
import type { Purchase } from './props';

interface NomineesProps {
  /** The purchase to ask about; `undefined` while the sheet is closed. */
  purchase: Purchase | undefined;
  onBuy: (purchase: Purchase) => unknown;
  onClose: () => void;
}

/** Asks about nominees before a purchase into a new folio. The user can name or change them, or go on without that. */
export function OrderNomineeSheet({ purchase, onBuy, onClose }: NomineesProps) {
  const { title, content, primaryButton, secondaryButton, isNomineeAdded } =
    purchase?.form.bottomSheetNomineeStatus ?? {};
  const lead = (event: string | undefined, go: (purchase: Purchase) => unknown) => () => {
    onClose();
    if (!purchase) return undefined;
    if (event) logFundEvent(event, {}, { trade_type: tradeType(purchase.type), page: 'payments' });
    return go(purchase);
  };
  return (
    <BottomSheet isVisible={!!purchase} onClose={onClose} accessibilityLabel={title}>
      <View style={{ gap: 24 }}>
        <View style={{ gap: 8 }}>
          <Text variant="header4" weight={700} textAlign="center">
            {title}
          </Text>
          <Text variant="body" color="grey01_black04" textAlign="center">
            {content}
          </Text>
        </View>
        <View style={{ gap: 8 }}>
          <Button
            title={secondaryButton || (isNomineeAdded ? 'Change nominees' : 'Add a nominee')}
            variant="secondary"
            isButtonFluid
            onClick={lead(isNomineeAdded ? undefined : 'Add Nominee Clicked', openNominees)}
          />
          <Button
            title={primaryButton || (isNomineeAdded ? 'Use the same' : 'Continue without')}
            isButtonFluid
            onClick={lead(isNomineeAdded ? 'Use The Same' : 'Skip Nominee Clicked', onBuy)}
          />
        </View>
      </View>
    </BottomSheet>
  );
}
