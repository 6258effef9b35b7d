import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { currentRoute, navigate, navigationRef } from '@/core/navigation/navigation';
import type { WebPageProps } from '@/core/platform/WebPage';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { addToastHost } from '@/design-system/sheets/toasts';
import { GenericWebView, type WebPageParams } from './GenericWebView';
import { pageScript } from './pageScript';

const OWN = window.location.origin;
const FOREIGN = 'https://elsewhere.example';
vi.mock('@/core/config/settings', () => ({ calculatedENV: () => window.location.origin }));

const view = vi.hoisted(() => ({ props: {} as WebPageProps, goBack: vi.fn(), run: vi.fn() }));
vi.mock('@/core/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    view.props = props;
    if (props.ref && 'current' in props.ref) props.ref.current = { ...view, reload() {}, clearCache() {} };
    return null;
  },
}));

const live = new LiveState(store);
const Stack = createNativeStackNavigator();
const Empty = () => null;
const open = async (params: Partial<WebPageParams>) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['SUPPORT', 'REWARDS', 'HOME'].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
        <Stack.Screen name="GENERIC_WEBVIEW" component={GenericWebView} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ({ children }) => <LiveContext value={live}>{children}</LiveContext> },
  );
  await vi.waitFor(() => expect(navigationRef.isReady()).toBe(true));
  act(() => navigate('GENERIC_WEBVIEW', { webURL: `${FOREIGN}/`, ...params }));
};
const show = (url: string, { title = '', canGoBack = false } = {}) =>
  act(() => {
    view.props.onNavigate?.({ url, title, canGoBack, loading: true });
    view.props.onLoad?.({ url, title, canGoBack });
  });
const say = (message: object, from = FOREIGN) =>
  act(() => view.props.onMessage?.(JSON.stringify(message), from));

const email = `"</script>';\u2028 document.title = 'taken'; //`;
beforeEach(() => {
  vi.clearAllMocks();
  put('phoneNumber', { phoneNumber: '+919876543210' });
  mergeField('user', 'userInfo', { email });
  mergeField('authReducer', 'authState', { refresh_token: 'secret-token', access_token: 'secret-too' });
});
afterEach(() => {
  Platform.OS = 'web';
});

test('personal data reaches only our own pages, and cannot run as code there', () => {
  Platform.OS = 'android';
  const options = { takesTouches: true, isSignedIn: true };
  for (const secret of ['9876543210', 'taken', 'secret-token']) {
    expect(pageScript(`${OWN}/vantor`, options)).toContain(secret);
    expect(pageScript(`${FOREIGN}/?${OWN}`, options)).not.toContain(secret);
    // it only begins like ours
    expect(pageScript(`${OWN}1/vantor`, options)).not.toContain(secret);
  }
  document.body.innerHTML = '<input id="input-60"><input id="request_anonymous_requester_email">';
  new Function(pageScript(`${OWN}/ticket`, options))();
  const [phone, mail] = document.querySelectorAll('input');
  expect([phone?.value, mail?.value]).toEqual(['9876543210', email]);
  expect(document.title).not.toBe('taken');
});

test('on a locked app a form stays empty: anybody may hold the phone', () => {
  mergeField('authReducer', 'authState', { access_token: '' });
  const script = pageScript(`${OWN}/ticket`, { takesTouches: true, isSignedIn: false });
  for (const secret of ['9876543210', 'taken']) expect(script).not.toContain(secret);
});

test('only pages of ours can open screens', async () => {
  await open({});
  // also a foreign frame in a page of ours
  show(`${OWN}/`);
  say({ action: 'OPEN', screen: 'HOME' });
  say({ screen: 'HOME' }, OWN);
  expect(currentRoute()?.name).toBe('GENERIC_WEBVIEW');
  say({ action: 'OPEN', screen: 'REFERRAL' }, OWN);
  expect(currentRoute()?.name).toBe('REWARDS');
});

test('back first goes through the visited pages, then leaves and opens the declaration again', async () => {
  await open({ oneClickKyc: true, title: 'Our+policies' });
  screen.getByText('Our policies');
  show(`${FOREIGN}/2`, { canGoBack: true });
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(view.goBack).toHaveBeenCalledOnce();
  show(`${FOREIGN}/`);
  say({ action: 'CLOSE' });
  expect(currentRoute()?.name).toBe('SUPPORT');
  expect(store.getState().bottomSheet.currentBottomSheet).toBe('oneClickKyc');
});

test('once a page of ours with its own back button has loaded, that of the app disappears', async () => {
  const hasBack = () => screen.queryByRole('button', { name: 'Back' }) !== null;
  await open({ webURL: `${OWN}/help`, noHeader: true, title: 'Help' });
  expect(hasBack()).toBe(true);
  show(`${OWN}/help`);
  expect(hasBack()).toBe(false);
  // a foreign page that it leads to gets the button and its own title
  show(`${FOREIGN}/`, { title: 'Elsewhere', canGoBack: true });
  expect(hasBack()).toBe(true);
  screen.getByText('Elsewhere');
  show(`${OWN}/help`);
  expect(hasBack()).toBe(false);
  act(() => navigate('GENERIC_WEBVIEW', { webURL: FOREIGN, noHeader: true }));
  show(FOREIGN);
  expect(hasBack()).toBe(true);
});

test('the script of a layout runs first, and whatever becomes of it, the app still fits the page', async () => {
  await open({ injectedJavaScript: 'hideBanner(' });
  show(`${FOREIGN}/a`);
  expect(view.run.mock.calls).toEqual([
    [expect.stringContaining('hideBanner(')],
    [expect.not.stringContaining('hideBanner(')],
  ]);
});

test('a page never shows the title of the page before', async () => {
  await open({});
  show(`${FOREIGN}/`, { title: 'Your bank' });
  screen.getByText('Your bank');
  act(() =>
    view.props.onNavigate?.({ url: `${FOREIGN}/2`, title: 'Your bank', canGoBack: true, loading: true }),
  );
  expect(screen.queryByText('Your bank')).toBeNull();
  show(`${FOREIGN}/2`, { title: 'Your bank' });
  act(() => navigate('GENERIC_WEBVIEW', { webURL: 'https://other.example/' }));
  expect(screen.queryByText('Your bank')).toBeNull();
});

test('a sent ticket is confirmed once, on the screen beneath, and never because of an address alone', async () => {
  const toasts: unknown[] = [];
  const stop = addToastHost((toast) => toast && toasts.push(toast.props?.title));
  await open({ isSupportTicket: true });
  show(`${OWN}/hc?return_to=home`);
  expect(currentRoute()?.name).toBe('GENERIC_WEBVIEW');
  show(`${OWN}/hc?return_to=issupportticket`);
  expect(currentRoute()?.name).toBe('GENERIC_WEBVIEW');
  expect(toasts).toEqual([]);
  show(`${OWN}/hc?return_to=home`);
  expect(currentRoute()?.name).toBe('SUPPORT');
  expect(toasts).toEqual(['Ticket has been submitted successfully.']);
  stop();
});

test.each(['javascript:alert(1)', 'file:///etc/hosts', undefined])('%s is not opened', async (webURL) => {
  view.props = {};
  await open({ webURL: webURL as string });
  screen.getByText('This page cannot be shown.');
  expect(view.props).toEqual({});
});

test('on Android, whose web view cannot draw documents, they open outside, and the user stays where they were', async () => {
  Platform.OS = 'android';
  view.props = {};
  const opened = vi.spyOn(window, 'open').mockReturnValue({} as Window);
  await open({ webURL: `${FOREIGN}/terms.pdf`, oneClickKyc: true });
  await vi.waitFor(() => expect(currentRoute()?.name).toBe('SUPPORT'));
  expect(opened).toHaveBeenCalledExactlyOnceWith(`${FOREIGN}/terms.pdf`, '_blank');
  expect(store.getState().bottomSheet.currentBottomSheet).toBe('oneClickKyc');
  expect(view.props).toEqual({});

  // a page that draws the document itself
  const viewer = `${FOREIGN}/viewer?url=terms.pdf`;
  act(() => navigate('GENERIC_WEBVIEW', { webURL: viewer }));
  await vi.waitFor(() => expect(view.props.address).toBe(viewer));
  expect(opened).toHaveBeenCalledOnce();
});
