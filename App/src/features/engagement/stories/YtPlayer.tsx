import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { type PageHandle, WebPage } from '@/core/platform/WebPage';
import { useFocused, useSeen } from '@/core/react/focus';
import { Icon } from '@/design-system/basics/Icon';

declare module '@/core/navigation/routes' {
  interface Routes {
    YOUTUBE_PLAYER: { videoId?: string };
  }
}

/** Plays a film of the public video site, over the whole screen. */
export function YtPlayer({ route: { params = {} } }: ScreenProps<'YOUTUBE_PLAYER'>) {
  const { videoId = '' } = params;
  const isFocused = useFocused();
  const isSeen = useSeen();
  const film = useRef<PageHandle>(null);
  useEffect(() => {
    // on Android a web page plays on when the user leaves the app
    if (!isSeen) film.current?.run(`document.querySelector('video')?.pause()`);
  }, [isSeen]);
  const player = `${calculatedENV('VIDEO_PLAYER_URL')}${encodeURIComponent(videoId)}`;
  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar hidden />}
      <View style={styles.header}>
        <Icon
          name="circled_close_white"
          sameForLight
          isPadding
          accessibilityLabel="Close"
          onClick={() => goBack()}
        />
      </View>
      <WebPage ref={film} isFilm address={`${player}?autoplay=1&playsinline=1&rel=0`} style={styles.film} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  film: { flex: 1, backgroundColor: '#000' },
  header: { alignItems: 'flex-start', padding: 12 },
});
