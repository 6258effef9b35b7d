import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { closeUpiSheet } from './upiIds';

/**
 * The sheet for adding a UPI ID. First it asks whether the app may store UPI IDs; once the user agrees, it shows the
 * form.
 */
export const UpiSheet = widget('UpiBottomSheet', {}, () => {
  const { isOpen, nodes } = useStore(({ upi }) => ({
    isOpen: upi.isAcknowledgementBottomsheetOpen,
    nodes: upi.hasUserConsent ? upi.upiVerificationFormLayout : upi.upiConsentBottomSheetLayout,
  }));
  return (
    <BottomSheet isVisible={isOpen} onClose={closeUpiSheet} accessibilityLabel="Your UPI IDs">
      <LayoutNodes nodes={nodes ?? []} />
    </BottomSheet>
  );
});
