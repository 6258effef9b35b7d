/*
 * Chooses a sheet by the name in the component state or, if that is empty, in the store, and draws
 * the content registered under it.
 */
import { useEffect } from 'react';
import { useSignInState } from '@/data/session/signInState';
import { useStore } from '@/data/store/useStore';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { findSheet } from '@/sdui/kit/registries';

/** The one sheet that lies above every page. A layout names it in the component state, all others in the store. */
export function BottomSheetProvider() {
  const { name, request } = useStore(({ bottomSheet }, entry) => {
    const { currentBottomSheet, payloadData, queryParams } = bottomSheet;
    return {
      name: String(entry('currentBottomSheet') || currentBottomSheet),
      request: { currentBottomSheet, payloadData, queryParams },
    };
  });
  const Content = findSheet(name);
  const isLocked = useSignInState() === 'locked';
  // `isOpen` already hides the sheet while the app is locked. Closing it too keeps it from coming
  // back after the unlock.
  useEffect(() => {
    if (isLocked) closeSheet();
  }, [isLocked]);
  // The request comes from the store alone, so a sheet with `needsRequest` stays shut when just a
  // layout names it.
  const isOpen = !isLocked && Content && (Boolean(request.currentBottomSheet) || !Content.needsRequest);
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
