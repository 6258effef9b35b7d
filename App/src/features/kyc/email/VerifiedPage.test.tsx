import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/navigation';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { openNames } from '@/testing/navigation';
import { Connected } from '@/testing/screen';
import { VerifiedPage } from './VerifiedPage';

vi.mock('@/core/platform/Animation', () => ({
  Animation: ({ onEnd }: { onEnd: () => void }) => {
    useEffect(onEnd, [onEnd]);
    return null;
  },
}));

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test.each([
  ['Express', 'DIGIO_KYC_STATUS'],
  ['Manual', 'KYC'],
  [undefined, 'KYC'],
])('once the email address is verified, the check by %s goes on at %s', async (activeKycFlow, next) => {
  const { userInfo } = store.getState().user;
  put('user', { userInfo: { ...userInfo, additional_data: activeKycFlow ? { activeKycFlow } : undefined } });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="KYC_FEEDBACK" component={VerifiedPage} />
        <Stack.Screen name="KYC" component={Nothing} />
        <Stack.Screen name="DIGIO_KYC_STATUS" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: Connected },
  );
  fireEvent.click(await screen.findByText('Done'));
  expect(openNames()).toEqual(['KYC_FEEDBACK', next]);
});
