import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, StackActions, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { leaveFlow, useFlow } from './flow';
import {
  currentRoute,
  dispatch,
  getStackLength,
  goBack,
  navigate,
  navigateAndReset,
  navigatePop,
  navigationRef,
  popStackAndNavigate,
  push,
  replace,
  rootState,
} from './navigation';
import { endTickets, ticket, useTicket } from './ticket';

declare module './routes' {
  interface Routes {
    CHECKED_IN_TESTS: { symbol: string };
  }
}
declare module './ticket' {
  interface Tickets {
    testPin: { pin: string };
    testOrder: { amount: number };
  }
}

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

function Page() {
  return <Text>{useRoute().name}</Text>;
}
function TradePage() {
  useFlow('trade');
  return <Page />;
}
function PinPage() {
  return <Text>{`pin ${useTicket('testPin')?.pin}, order ${useTicket('testOrder')?.amount}`}</Text>;
}
const Dashboard = () => (
  <Tabs.Navigator
    backBehavior="history"
    initialRouteName="HOME"
    screenOptions={{ headerShown: false, tabBarIcon: () => null }}
  >
    {['LEARN', 'HOME', 'MARKET'].map((name) => (
      <Tabs.Screen key={name} name={name} component={Page} />
    ))}
  </Tabs.Navigator>
);

function App({ first = 'DASHBOARD' }) {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="DASHBOARD" component={Dashboard} />
        {['ASSET', 'WALLET', 'LEARN', 'LoginPin', 'CHECKED_IN_TESTS'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
        <Stack.Screen name="TRADE" component={TradePage} />
        <Stack.Screen name="TRADEPREVIEW" component={TradePage} />
        <Stack.Screen name="PIN_PAGE" component={PinPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** The whole tree in a line, with the parameter "id" behind a name and the shown tab behind the dashboard. */
const line = (routes: readonly TreeRoute[]): string =>
  routes
    .map(({ name, params, state }) => {
      const tab = state?.routes[state.index];
      return `${name}${params?.id ?? ''}${tab ? `:${line([tab])}` : ''}`;
    })
    .join(' ');
interface TreeRoute {
  name: string;
  params?: { id?: number };
  state?: { index: number; routes: readonly TreeRoute[] };
}
const tree = () => line(rootState()?.routes as TreeRoute[]);

const operations: [string, () => void, string][] = [
  ['navigate opens a screen', () => navigate('TRADE'), 'DASHBOARD:HOME ASSET1 WALLET TRADE'],
  ['navigate returns to a screen of the stack', () => navigate('ASSET', { id: 2 }), 'DASHBOARD:HOME ASSET2'],
  ['navigate reaches a tab from a stacked screen', () => navigate('MARKET', { id: 2 }), 'DASHBOARD:MARKET2'],
  ['of a tab and a screen, the screen', () => navigate('LEARN'), 'DASHBOARD:HOME ASSET1 WALLET LEARN'],
  ['push opens another', () => push('ASSET', { id: 2 }), 'DASHBOARD:HOME ASSET1 WALLET ASSET2'],
  ['push knows no tabs', () => push('MARKET'), 'DASHBOARD:HOME ASSET1 WALLET'],
  ['replace', () => replace('ASSET', { id: 2 }), 'DASHBOARD:HOME ASSET1 ASSET2'],
  ['goBack', () => goBack(), 'DASHBOARD:HOME ASSET1'],
  ['navigatePop', () => navigatePop(), 'DASHBOARD:HOME ASSET1'],
  ['navigatePop keeps the first screen', () => navigatePop(9), 'DASHBOARD:HOME'],
  ['navigatePop of no number', () => navigatePop(Number.NaN), 'DASHBOARD:HOME ASSET1 WALLET'],
  ['popStackAndNavigate', () => popStackAndNavigate(2, 'TRADE', { id: 2 }), 'DASHBOARD:HOME TRADE2'],
  ['popStackAndNavigate to nowhere', () => popStackAndNavigate(1, 'NOWHERE'), 'DASHBOARD:HOME ASSET1 WALLET'],
  ['navigateAndReset', () => navigateAndReset('ASSET', { id: 2 }), 'ASSET2'],
  ['navigateAndReset without a name', () => navigateAndReset(''), 'DASHBOARD:HOME ASSET1 WALLET'],
  ['a tab reset underneath', () => navigateAndReset('MARKET'), 'DASHBOARD:MARKET ASSET1 WALLET'],
  ['dispatch', () => dispatch(StackActions.popToTop()), 'DASHBOARD:HOME'],
];

const complaint = vi.spyOn(console, 'error');
beforeEach(() => {
  complaint.mockClear();
});
afterEach(() => expect(complaint).not.toHaveBeenCalled());

test('every operation, from the tabs with two screens above them', () => {
  for (const [, operate] of operations) operate();
  expect(getStackLength()).toBe(0);

  render(<App />);
  const seen = operations.map(([name, operate]) => {
    act(() => {
      navigateAndReset('DASHBOARD');
      navigate('ASSET', { id: 1 });
      navigate('WALLET');
    });
    act(operate);
    return [name, tree()];
  });
  expect(seen).toEqual(operations.map(([name, , expected]) => [name, expected]));
});

test('going back visits the earlier tabs, then stops, and does nothing before the start', () => {
  goBack();
  render(<App />);
  act(() => navigate('LEARN'));
  expect([tree(), currentRoute()?.name]).toEqual(['DASHBOARD:LEARN', 'LEARN']);
  act(() => goBack());
  expect(tree()).toBe('DASHBOARD:HOME');
  act(() => goBack());
  expect(tree()).toBe('DASHBOARD:HOME');
});

test('leaving a flow returns to where it began, once', () => {
  render(<App />);
  act(() => navigate('ASSET'));
  act(() => navigate('TRADE'));
  act(() => navigate('TRADEPREVIEW'));
  act(() => navigate('WALLET'));
  act(() => {
    leaveFlow('trade');
    leaveFlow('trade');
  });
  expect(tree()).toBe('DASHBOARD:HOME ASSET');

  // the flow begins again elsewhere, with another of its screens
  act(() => navigate('WALLET'));
  act(() => navigate('TRADEPREVIEW'));
  act(() => leaveFlow('trade'));
  expect(tree()).toBe('DASHBOARD:HOME ASSET WALLET');

  // together with the screen beneath, through which it was reached
  act(() => navigate('TRADEPREVIEW'));
  act(() => leaveFlow('trade', 1));
  expect(tree()).toBe('DASHBOARD:HOME ASSET');
});

test('leaving a flow that a link opened leads home', () => {
  render(<App first="TRADE" />);
  act(() => leaveFlow('trade'));
  expect(tree()).toBe('DASHBOARD:HOME');
});

test('a ticket serves its own step for as long as a route carries it', () => {
  const app = render(<App />);
  const carried = ticket('testPin', { pin: '4711' });
  act(() => navigate('PIN_PAGE', carried));
  screen.getByText('pin 4711, order undefined');
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain('4711');

  act(() => navigate('WALLET'));
  app.rerender(<App />);
  act(() => push('PIN_PAGE', carried));
  expect(screen.getAllByText('pin 4711, order undefined')).toHaveLength(2);

  act(() => navigateAndReset('DASHBOARD'));
  act(() => navigate('PIN_PAGE', carried));
  screen.getByText('pin undefined, order undefined');
});

test('no ticket outlives the sign-out', () => {
  render(<App />);
  const carried = ticket('testOrder', { amount: 5 });
  act(() => navigate('PIN_PAGE', carried));
  endTickets();
  act(() => push('PIN_PAGE', carried));
  screen.getByText('pin undefined, order undefined');
});

test('parameters are checked where a route declares them, and free where the server names it', () => {
  const named: string = 'ASSET';
  render(<App />);
  act(() => navigate(named, { anything: true }));
  act(() => navigate('CHECKED_IN_TESTS', { symbol: 'btc' }));
  // @ts-expect-error a parameter of another type
  act(() => navigate('CHECKED_IN_TESTS', { symbol: 5 }));
  // @ts-expect-error no parameters
  act(() => navigate('CHECKED_IN_TESTS'));
  expect(tree()).toBe('DASHBOARD:HOME ASSET CHECKED_IN_TESTS');
});
