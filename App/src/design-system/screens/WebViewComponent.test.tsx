import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { WebPageProps } from '@/core/platform/WebPage';
import { Connected } from '@/testing/screen';
import { WebViewComponent } from './WebViewComponent';

/**
 * Hoisted, because `vi.mock` is moved above the other statements and its factory uses this object.
 */
const page = vi.hoisted(() => ({ props: {} as WebPageProps }));
vi.mock('@/core/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    page.props = props;
    return null;
  },
}));

test('a layout can configure and follow the web view, but can neither add scripts nor allow access to files', () => {
  const heard = vi.fn();
  const sent = {
    scrollEnabled: false,
    textZoom: 120,
    allowFileAccess: true,
    earlyScript: 'evil()',
    html: '<b>evil</b>',
    injectedJavaScript: 'evil()',
    nativeConfig: { props: { allowFileAccess: true } },
  };
  render(
    <WebViewComponent
      webURL="https://a.example/"
      {...sent}
      onLoadStart={() => heard('start')}
      onLoadEnd={() => heard('end')}
      handleStateChange={({ url }) => heard(url)}
    />,
    { wrapper: Connected },
  );
  expect(page.props).toMatchObject({ scrollEnabled: false, textZoom: 120, nestedScrollEnabled: true });
  // Looks for the names, not the values: a prop passed on as undefined would fail too.
  expect(Object.keys(sent).filter((name) => name in page.props)).toEqual(['scrollEnabled', 'textZoom']);

  const state = { url: 'https://a.example/', title: '', canGoBack: false };
  page.props.onNavigate?.({ ...state, loading: true });
  page.props.onLoad?.(state);
  // One navigation that is still loading reports both the start and the address; the load then
  // reports the end.
  expect(heard.mock.calls.flat()).toEqual(['start', state.url, 'end']);
});
