import { render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { clearStore } from '@/data/store/store';
import { installRegistries } from '@/shell/registries';
import { BottomSheetProvider } from '@/shell/sheets/BottomSheetProvider';
import { sandbox } from './sandbox';
import { Connected } from './screen';

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

/** Draws the global sheet alone, still closed. */
export async function drawGlobalSheet() {
  await sandbox.reset();
  installRegistries();
  clearStore();
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Connected>
        <BottomSheetProvider />
      </Connected>
    </SafeAreaProvider>,
  );
}
