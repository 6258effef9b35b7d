import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Fragment, useEffect } from 'react';
import { ScreenFrame } from '@/core/platform/ScreenFrame';
import { ScreenState } from '@/core/react/ScreenState';
import { useSignInState } from '@/data/session/signInState';
import { useStore } from '@/data/store/useStore';
import { OrderedOnce } from '@/shell/links/OrderedOnce';
import { useOwnHistory } from '@/shell/links/ownHistory';
import { fetchNext } from './files';
import { routesFor } from './routes';

const Stack = createNativeStackNavigator();

/**
 * Milliseconds before the files of later screens are fetched, so that the screen for which the user waits loads first.
 */
const FIRST_SCREEN = 1500;

/**
 * What a screen is about. It starts anew when it is opened for another thing, so that nothing of the last one stays. All
 * other parameters are news for the open screen.
 */
const thingOf = ({ params }: { params?: object }) =>
  JSON.stringify(params ?? {}, ['params', 'symbol', 'currency', 'clientId', 'orderId'])
    // an address gives numbers as texts
    .replaceAll('"', '');

/** The app's screens. It draws again only when the user signs in, unlocks or signs out: keep it that way. */
export function MainStack() {
  const state = useSignInState();
  const isSuperAppHome = useStore(({ authReducer }) => authReducer.authState.isSuperAppHome);
  useOwnHistory();
  useEffect(() => {
    const timer = setTimeout(fetchNext, FIRST_SCREEN, state);
    return () => clearTimeout(timer);
  }, [state]);
  const routes = routesFor(state, isSuperAppHome);
  const followsParams = new Set(routes.filter((route) => route.followsParams).map(({ name }) => name));
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
      screenLayout={({ children, options, route }) => (
        <ScreenState>
          <ScreenFrame title={options.title}>
            <OrderedOnce>
              <Fragment key={followsParams.has(route.name) ? '' : thingOf(route)}>{children}</Fragment>
            </OrderedOnce>
          </ScreenFrame>
        </ScreenState>
      )}
    >
      {routes.map(({ name, title, getComponent, options, initialParams }) => (
        <Stack.Screen
          key={name}
          // the key removes an open help page with the PIN page, so that it does not cover the dashboard
          navigationKey={state}
          name={name}
          getComponent={getComponent}
          options={{ title, ...options }}
          initialParams={initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}
