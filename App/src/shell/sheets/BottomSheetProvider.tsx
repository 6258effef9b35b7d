import type { ReactNode } from 'react';
import { entryAt } from '@/core/entries';
import { useTracked } from '@/core/react/tracked';
import { own } from '@/core/records';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { handleCloseBottomSheet } from './handlers';
import { MutualFundBottomsheet, type SheetRequest, TosBottomSheet } from './LayoutSheet';
import { Prompt } from './Prompt';
import { prompts } from './prompts';

const layouts: Readonly<Record<string, (request: SheetRequest) => ReactNode>> = {
  mutualFundBottomSheet: MutualFundBottomsheet,
  tosBottomSheet: TosBottomSheet,
};

/** The one sheet that lies above every page. A layout names it in the component state, all others in the store. */
export function BottomSheetProvider() {
  const { name, request } = useTracked((get) => {
    const request = get('bottomSheet') as SheetRequest;
    const named = entryAt(get, 'currentBottomSheet') || request.currentBottomSheet;
    return { name: String(named), request };
  });
  const prompt = own(prompts, name);
  const Layout = request.currentBottomSheet ? own(layouts, name) : undefined;
  return (
    <BottomSheet
      isVisible={Boolean(prompt || Layout)}
      onClose={handleCloseBottomSheet}
      keepOpenOnOverlayClick={name === 'tosBottomSheet'}
    >
      {!!prompt && <Prompt key={name} {...prompt} />}
      {Layout && <Layout key={name} {...request} />}
    </BottomSheet>
  );
}
