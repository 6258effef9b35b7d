import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useFocused } from '@/core/react/focus';
import { ScreenState } from '@/core/react/ScreenState';
import { logService } from '@/core/telemetry/log';
import { useStore } from '@/data/store/useStore';
import { useTheme } from '@/design-system/theme/useTheme';
import { FadeInView } from './FadeInView';
import { NavigatorButton } from './NavigatorButton';
import { tabsFor } from './tabs';

const Tabs = createBottomTabNavigator();

const logPress = (screenName: string) =>
  logService({
    name: 'Bottom Tab pressed.',
    allProperties: { assetClass: '', assetCategory: '', screenName },
  });

/** Keeps the keyboard out of hidden tabs: in a browser their pages stay in the document. */
const Page = ({ fades, children }: { fades?: boolean; children: ReactNode }) => (
  <View style={{ flex: 1 }} {...{ inert: !useFocused() }}>
    {fades ? <FadeInView>{children}</FadeInView> : children}
  </View>
);

/** The signed-in home: the bottom tabs and their pages. */
export function Dashboard() {
  const { params } = useRoute();
  const { screen } = useTheme();
  const isMutualFundsEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  const sent = useStore(({ dashboard }) => dashboard.dashboardConfig);
  const tabs = tabsFor(isMutualFundsEnabled, sent);

  const tabBarStyle = {
    height: 64,
    elevation: 0,
    borderTopWidth: 0,
    paddingHorizontal: isMutualFundsEnabled ? 32 : 0,
    backgroundColor: screen.black01,
  };
  return (
    <Tabs.Navigator
      initialRouteName={tabs.find(({ name }) => name === 'HOME')?.name}
      backBehavior="history"
      // no room for the system's bars: the frame around the app leaves it already
      safeAreaInsets={{ bottom: 0 }}
      screenListeners={({ route }) => ({ tabPress: () => logPress(route.name) })}
      screenOptions={{ tabBarHideOnKeyboard: true, freezeOnBlur: false }}
    >
      {tabs.map((tab) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          getComponent={tab.getComponent}
          initialParams={tab.props ?? params}
          layout={({ children }) => (
            <ScreenState>
              <Page fades={tab.fades}>{children}</Page>
            </ScreenState>
          )}
          options={{
            title: tab.displayName,
            headerShown: tab.headerShown ?? false,
            headerTransparent: tab.headerTransparent,
            tabBarStyle: tab.name === 'VANTOR_WEBVIEW' ? { display: 'none' } : tabBarStyle,
            tabBarButton: (button) => (
              <NavigatorButton
                tab={tab}
                focused={button['aria-selected'] ?? false}
                onPress={button.onPress}
              />
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
