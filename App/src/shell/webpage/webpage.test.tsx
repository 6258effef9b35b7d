import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { currentRoute, navigate, navigationRef } from '@/core/navigation/navigation';
import type { WebPageProps } from '@/core/platform/WebPage';
import { getRefreshToken } from '@/data/store/authReducer';
import { setMobileNumber } from '@/data/store/phoneNumber';
import { store } from '@/data/store/store';
import { setUserInfo } from '@/data/store/user';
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
  );
  await vi.waitFor(() => expect(navigationRef.isReady()).toBe(true));
  act(() => navigate('GENERIC_WEBVIEW', { webURL: `${FOREIGN}/`, ...params }));
};
const show = (url: string, { title = '', canGoBack = false } = {}) =>
  act(() => {
    view.props.onNavigate?.({ url, title, canGoBack });
    view.props.onLoad?.({ url, title, canGoBack });
  });
const say = (message: object) => act(() => view.props.onMessage?.(JSON.stringify(message)));

const email = `"</script>';\u2028 document.title = 'taken'; //`;
beforeEach(() => {
  vi.clearAllMocks();
  store.dispatch(setMobileNumber('+919876543210'));
  store.dispatch(setUserInfo({ email }));
  store.dispatch(getRefreshToken({ refresh_token: 'secret-token' }));
});
afterEach(() => {
  Platform.OS = 'web';
});

test('personal data reaches the pages of the maker, whole and as data, and no other page', () => {
  Platform.OS = 'android';
  const options = { takesTouches: true, isSignedIn: true };
  for (const secret of ['9876543210', 'taken', 'secret-token']) {
    expect(pageScript(`${OWN}/vantor`, options)).toContain(secret);
    expect(pageScript(`${FOREIGN}/?${OWN}`, options)).not.toContain(secret);
  }
  document.body.innerHTML = '<input id="input-60"><input id="request_anonymous_requester_email">';
  new Function(pageScript(`${OWN}/ticket`, options))();
  const [phone, mail] = document.querySelectorAll('input');
  expect([phone?.value, mail?.value]).toEqual(['9876543210', email]);
  expect(document.title).not.toBe('taken');
});

test('only a loaded page of the maker opens screens', async () => {
  await open({});
  show(`${FOREIGN}/`);
  say({ action: 'OPEN', screen: 'HOME' });
  // the old page still speaks while the new address is on its way
  act(() => view.props.onNavigate?.({ url: OWN, title: '', canGoBack: true }));
  say({ action: 'OPEN', screen: 'HOME' });
  expect(currentRoute()?.name).toBe('GENERIC_WEBVIEW');
  show(`${OWN}/`);
  say({ screen: 'HOME' });
  expect(currentRoute()?.name).toBe('GENERIC_WEBVIEW');
  say({ action: 'OPEN', screen: 'REFERRAL' });
  expect(currentRoute()?.name).toBe('REWARDS');
});

test('back walks through the pages first, then leaves and brings the declaration back', async () => {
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

test('a page that brings its own way back has none of the app, unless it does not load', async () => {
  await open({ noHeader: true });
  screen.getByRole('button', { name: 'Back' });
  show(`${OWN}/vantor`);
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

test('a sent ticket returns to the screen beneath, which is told', async () => {
  await open({ isSupportTicket: true });
  show(`${OWN}/hc?return_to=issupportticket`);
  expect(currentRoute()?.name).toBe('GENERIC_WEBVIEW');
  show(`${OWN}/hc?return_to=home`);
  expect(currentRoute()).toMatchObject({ name: 'SUPPORT', params: { showToast: true } });
});

test.each(['javascript:alert(1)', 'file:///etc/hosts', undefined])('%s is not opened', async (webURL) => {
  view.props = {};
  await open({ webURL: webURL as string });
  screen.getByText('This page cannot be shown.');
  expect(view.props).toEqual({});
});
