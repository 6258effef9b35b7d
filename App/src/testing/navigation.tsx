import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigate, navigateAndReset, navigationRef, rootState } from '@/core/navigation/navigation';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** Opens empty screens one above the other. The last one is on top. */
export function openScreens(...names: string[]) {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {[
          'HOME',
          'ASSET',
          'BUY_FD_PREVIEW',
          'DEPOSIT',
          'DYNAMIC',
          'GENERIC_WEBVIEW',
          'LOADINGSCREEN',
          'ORDERS',
          'PORTFOLIO',
          'SECURE_ACTION_VERIFY_MOBILE',
          'SENT_EARLIER',
          'STAKING_BUY',
          'STAKING_HOME',
          'TRADEFEEDBACK',
          'TRADELIMIT',
          'TRADEPREVIEW',
          'WALLET',
        ].map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => {
    navigateAndReset(names[0] ?? 'HOME');
    for (const name of names.slice(1)) navigate(name);
  });
}

export const openNames = () => rootState()?.routes.map(({ name }) => name);
export const topParams = () => rootState()?.routes.at(-1)?.params;
