/*
 * Maps the component names of page descriptions to widgets, several names sharing one widget. The
 * names given to `later` are loaded by a dynamic import, so each must match an export of
 * `./widgets` letter for letter.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { Header } from './Header';
import { ScreenBody } from './ScreenBody';
import { Stack } from './Stack';
import { WebViewComponent } from './WebViewComponent';

export const screens = fragment({
  components: {
    header: () => Header,
    listContainer: () => Stack,
    rnListContainer: () => Stack,
    rnViewHOC: () => ScreenBody,
    stackContainer: () => Stack,
    viewHOC: () => ScreenBody,
    webViewComponent: () => WebViewComponent,
    ...later(
      () => import('./widgets'),
      [
        'backdrop',
        'curationsHeader',
        'CustomViewHOC',
        'headerPill',
        'loaderBackdrop',
        'loaderBackrop',
        'sectionContainer',
      ],
    ),
  },
});
