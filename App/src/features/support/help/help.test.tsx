import { NavigationRouteContext } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { node } from '@/core/nodes';
import { chat } from '@/core/platform/vendors/chat';
import { Storage } from '@/core/storage/storage';
import { accessRefused, authState, handleLogout } from '@/data/session/session';
import { mergeField, put } from '@/data/store/put';
import { Toast } from '@/design-system/sheets/Toast';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { openScreens } from '@/testing/navigation';
import { backend } from '@/testing/pages';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, screenForTest } from '@/testing/screen';
import { channelKeyIn } from './contact';
import { Support } from './Support';
import { SupportArticles, SupportTopics } from './topicPages';
import { useNamedChat } from './useNamedChat';

installRegistries();

beforeEach(async () => {
  vi.restoreAllMocks();
  await sandbox.reset();
  await signInForTest();
});

const opening = (call: 'start' | 'converse' | 'resume') => vi.spyOn(chat, call).mockReturnValue(undefined);
const contact = (params: object) => act(() => runAction('openZendeskChat', { params }));

test.each([
  [true, true, 'stocks'],
  [false, true, 'premium'],
  [false, false, 'any'],
])('for US stocks %s, premium %s: the chat goes to the agents for %s', (isForStocks, isPremium, key) => {
  const keys = { usStocksUserKey: 'stocks', androidPremiumUserKey: 'premium', androidUserKey: 'any' };
  expect(channelKeyIn(keys, isForStocks, isPremium)).toBe(key);
  // without keys from the backend, the key of the build serves all
  expect(channelKeyIn({}, isForStocks, isPremium)).toBe('local');
});

test('a chat that is ready too late does not open over another page', async () => {
  openScreens('HOME');
  const start = opening('start');
  const release = sandbox.hold('getZenchatToken');
  const late = runAction('openZendeskChat', { params: { isChat: true } });
  act(() => navigate('WALLET'));
  release();
  await act(() => late);
  expect(start).not.toHaveBeenCalled();
  await contact({ isChat: true });
  expect(start).toHaveBeenCalledExactlyOnceWith('android', '', expect.stringMatching(/^chat-/));
});

test('on a phone without the parts for a chat, the user does not read that they should try again', async () => {
  openScreens('HOME');
  opening('start').mockImplementation(() => {
    throw new Error('the app was built without ZendeskModule');
  });
  render(<Toast />, { wrapper: Connected });
  await contact({ isChat: true });
  await screen.findByText(/^The chat is not available on this device/);
});

test('a conversation goes on until the user signs out', async () => {
  openScreens('HOME');
  const converse = opening('converse');
  const talk = () => contact({ isChat: true, isSalesforce: true });
  await talk();
  await talk();
  await act(handleLogout);
  await act(signInForTest);
  await talk();
  const [first, second, third] = converse.mock.calls.map(([, id]) => id);
  expect(first).toMatch(/^[\da-f-]{36}$/);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

test('on a locked phone nobody can go on with the conversation of its owner', async () => {
  openScreens('SUPPORT');
  const converse = opening('converse');
  act(() => void accessRefused(authState().access_token));
  await contact({ isChat: true, isSalesforce: true });
  expect(converse).not.toHaveBeenCalled();
});

test('the chat that a push has named opens once', () => {
  const resume = opening('resume');
  const Live = () => useNamedChat() ?? null;
  render(<Live />, { wrapper: Connected });
  act(() => put('user', { salesforceChatDetails: { isQuitState: true, conversationid: 'c1' } }));
  Storage.setItem('conversationId', 'c2');
  act(() => put('user', { salesforceChatDetails: { isKilledState: true } }));
  expect(resume.mock.calls).toEqual([['c1'], ['c2']]);
});

const asked = async (operation: string) => (await sandbox.arrived(operation)).map(({ args }) => args);

test('where a topic has no number, the secondary subtopic takes its place', async () => {
  put('support', { subtopicId: '161' });
  const params = { topicId: '0', secondarySubtopicId: '190', hasRequestedSubArticles: 'false' };
  render(<SupportArticles route={{ params }} />, { wrapper: screenForTest().wrapper });
  await screen.findByText('How do I earn by staking?');
  expect(await asked('getSupportArticles')).toEqual([
    expect.objectContaining({ topicId: 190, subtopicId: 161, hasRequestedSubArticles: false }),
  ]);
});

test('a member does not read the invitation to sign in, and all else is there, also in parts of parts', async () => {
  const { answer } = backend();
  const part = (...subComponents: LayoutNode[]): LayoutNode => ({ type: 'viewHOC', subComponents });
  const words = (children: string) => node('text', { children });
  const page = part(words('Asked most'), part(words('Topics'), words('Chat')), words('Sign in first'));
  render(
    <NavigationRouteContext value={{ key: 'help', name: 'SUPPORT' }}>
      <Support route={{}} />
    </NavigationRouteContext>,
    { wrapper: screenForTest().wrapper },
  );
  await answer({ components: [page] });
  await screen.findByText('Asked most');
  expect(['Topics', 'Chat', 'Sign in first'].filter((text) => screen.queryByText(text))).toEqual([
    'Topics',
    'Chat',
  ]);
});

test('the backend is told who asks, but not from a locked phone', async () => {
  mergeField('user', 'userInfo', { email: 'asha@example.com' });
  const { unmount } = render(<SupportTopics route={{}} />, { wrapper: screenForTest().wrapper });
  await screen.findByText('Money and rewards');
  unmount();
  act(() => void accessRefused(authState().access_token));
  render(<SupportTopics route={{}} />, { wrapper: screenForTest().wrapper });
  await waitFor(async () => expect(await asked('getSupportTopics')).toHaveLength(2));
  const [unlocked, locked] = await asked('getSupportTopics');
  expect(JSON.stringify(unlocked)).toContain('asha@example.com');
  expect(JSON.stringify(locked)).not.toContain('asha@example.com');
});
