import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { WIDEST } from '@/core/react/useWidth';
import { client } from '@/data/graphql/client';
import { store } from '@/data/store/store';
import { AdjustSDK } from './attribution/AdjustSDK';
import { FallBackScreen } from './fallback/FallBackScreen';
import { RootContainer } from './RootContainer';
import { startUp } from './start/startUp';

startUp();

export function App() {
  const [live] = useState(() => new LiveState(store));
  return (
    <GestureHandlerRootView style={{ flex: 1, maxWidth: WIDEST }}>
      <SafeAreaProvider>
        <LiveContext value={live}>
          <ApolloProvider client={client}>
            <FallBackScreen>
              <RootContainer />
              <AdjustSDK />
            </FallBackScreen>
          </ApolloProvider>
        </LiveContext>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
