/*
 * Shows a placeholder page under a header with the title of the screen. `Titled` hands the title
 * down through a context, so `Soon` takes no props and can serve as the component of any route.
 */
import { useNavigationState } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { Mascot } from '@/design-system/basics/Mascot';
import { Text } from '@/design-system/basics/Text';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';

const TitleContext = createContext('');

/** Around every screen: tells the page below what the screen is called. */
export const Titled = ({ title = '', children }: { title?: string; children: ReactNode }) => (
  <TitleContext value={title}>{children}</TitleContext>
);

/** Stands in for a screen that is yet to come. */
export function Soon() {
  const title = useContext(TitleContext);
  // The index is a depth only in a stack, where 0 is the bottom screen with nothing to go back to.
  // In a tab navigator it tells which tab is chosen, so the type is checked too.
  const isStacked = useNavigationState(({ type, index }) => type === 'stack' && index > 0);
  return (
    <ScreenBody stickyHeaderIndex={1} isCenter>
      <PageHeader title={title} onBack={isStacked ? goBack : undefined} />
      <View style={{ alignItems: 'center', gap: 24, padding: 32 }}>
        <Mascot expression="smile" />
        <Text variant="body" color="grey01_black04" textAlign="center">
          We are putting the finishing touches to this page. It will be with you soon.
        </Text>
      </View>
    </ScreenBody>
  );
}
