import { entryAt } from '@/core/entries';
import { useTracked } from '@/core/react/tracked';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import type { SheetRequest } from '@/features/shared/sheets/LayoutSheet';
import { findSheet } from '@/sdui/kit/registries';

/** The one sheet that lies above every page. A layout names it in the component state, all others in the store. */
export function BottomSheetProvider() {
  const { name, request } = useTracked((get) => {
    const request = get('bottomSheet') as SheetRequest;
    const named = entryAt(get, 'currentBottomSheet') || request.currentBottomSheet;
    return { name: String(named), request };
  });
  const Content = findSheet(name);
  const isOpen = Content && (Boolean(request.currentBottomSheet) || !Content.needsRequest);
  return (
    <BottomSheet
      isVisible={Boolean(isOpen)}
      onClose={closeSheet}
      keepOpenOnOverlayClick={Content?.keepOpenOnOverlayClick}
    >
      {isOpen && <Content key={name} {...request} />}
    </BottomSheet>
  );
}
