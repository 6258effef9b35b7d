import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { bell } from '@/content/animations/bell';
import { logService } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Lottie } from '@/design-system/basics/Lottie';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { runAction } from '@/sdui/kit/runAction';

const log = (what: string) => logService({ name: `Enable Notifications ${what}` });

/**
 * Asks the user to turn on notifications when the device blocks them. Once answered it stays closed, although the app
 * checks that setting each time it comes to the front.
 */
export function EnableNotification() {
  const isAllowed = useStore(({ user }) => user.notificationEnabled);
  const [isAnswered, setAnswered] = useState(false);
  const isVisible = !isAllowed && !isAnswered;
  useEffect(() => {
    if (isVisible) log('BottomSheet Shown');
  }, [isVisible]);
  const answer = () => {
    setAnswered(true);
    // only stops this question: layouts read what the device allows from an entry of their own
    put('user', { notificationEnabled: true });
  };
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={() => {
        answer();
        log('BottomSheet Dismissed');
      }}
    >
      <View style={{ alignItems: 'center', gap: 16, marginBottom: 24 }}>
        <Text variant="header3" weight={800} textAlign="center">
          You'll Love Hearing From Us
        </Text>
        <Lottie source={bell} width={120} height={120} speed={2} loop={false} autoPlay />
        <Text variant="body" color="grey01_black04" textAlign="center">
          Turn on notifications to get the latest offers, market updates and trending news.
        </Text>
      </View>
      <Button
        title="Enable Now"
        isButtonFluid
        onClick={() => {
          answer();
          log('Enable Clicked');
          return runAction('enableNotification');
        }}
      />
    </BottomSheet>
  );
}
