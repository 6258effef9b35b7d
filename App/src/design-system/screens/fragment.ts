import { fragment } from '@/core/layout';
import { ScreenBody } from './ScreenBody';
import { Stack } from './Stack';
import { WebViewComponent } from './WebViewComponent';

export const screens = fragment({
  components: {
    listContainer: () => Stack,
    rnListContainer: () => Stack,
    rnViewHOC: () => ScreenBody,
    stackContainer: () => Stack,
    viewHOC: () => ScreenBody,
    webViewComponent: () => WebViewComponent,
  },
});
