import { registerRootComponent } from 'expo';
import { liveContracts } from './contracts';
import { firstScreen } from './firstScreen';
import { form } from './form';
import { Stage } from './harness';
import { largePage } from './largePage';
import { lines, turning } from './lines';
import { liveRows } from './liveRows';
import { longList } from './longList';
import { sharedLooks } from './looks';
import { renderedRows } from './rows';
import { framedTexts } from './texts';

registerRootComponent(Stage);
/** `npm run bench` calls each of them, on a page that it has just loaded. */
Object.assign(globalThis, {
  figures: {
    framedTexts,
    renderedRows,
    sharedLooks,
    largePage,
    firstScreen,
    form,
    lines,
    liveRows,
    liveContracts,
    longList,
  },
  turning,
});
