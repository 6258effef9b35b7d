/*
 * Draws the app's pages and lays a full page over them once the connection state is `offline` or
 * the maintenance document has a true `status`. Two hooks supply these facts, and FallBackScreen
 * reduces them to one value, `cover`, which shields the pages beneath, dismisses the keyboard and
 * names the log entry. The children keep their place in the tree whether covered or not, so
 * covering them does not unmount them.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { CoverContext } from '@/core/react/focus';
import { handleError } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { Image } from '@/design-system/basics/Image';
import { type ComponentError, EnvironmentContext } from '@/design-system/frame/widget';
import { themes } from '@/design-system/theme/theme';
import { useAppTheme } from '@/shell/start/useAppTheme';
import { ConnectionBar } from './ConnectionBar';
import { CrashBoundary } from './CrashBoundary';
import { type Connection, watchConnection } from './connection';
import { FallbackPage, SORRY } from './FallbackPage';
import { MaintenanceSheet } from './MaintenanceSheet';
import { followAnnouncement, type MaintenancePage, maintenancePage } from './maintenancePage';
import { NoInternetPicture } from './NoInternetPicture';

// beside an error that was thrown, `err` only tells where
const report = ({ message, err }: ComponentError) =>
  handleError(message instanceof Error ? message : (err ?? message));

function useConnection() {
  const [connection, setConnection] = useState<Connection>('online');
  // A ref rather than state, because storing the watcher must not cause another render. `retry`
  // reads it when pressed, after the effect has filled it.
  const watch = useRef<ReturnType<typeof watchConnection>>(undefined);
  useEffect(() => {
    watch.current = watchConnection((state) => {
      setConnection(state);
      // In the store only `offline` counts as a loss. During `lost` and `back` the flag stays
      // true, so a gap that ends while still `lost` never shows there.
      put('user', { isInternetConnected: state !== 'offline' });
    });
    return watch.current.stop;
  }, []);
  return { connection, retry: () => watch.current?.probe() };
}

function useMaintenance() {
  const [page, setPage] = useState<MaintenancePage>();
  // A document whose `status` is not a boolean is ignored and the last page stays, so a malformed
  // one neither opens nor lifts the cover.
  useEffect(
    () => maintenancePage().watch((found) => typeof found?.status === 'boolean' && setPage(found)),
    [],
  );
  // followAnnouncement is the effect itself: the function it returns is the cleanup that ends its
  // subscriptions on unmount.
  useEffect(followAnnouncement, []);
  return page?.status ? page : undefined;
}

/**
 * Covers the app while there is no network, or while the backend is closed. The app lives on beneath, just as the
 * user has left it.
 */
export function FallBackScreen({ children }: { children: ReactNode }) {
  const theme = useAppTheme();
  const environment = useMemo(() => ({ theme, report }), [theme]);
  const { connection, retry } = useConnection();
  const maintenance = useMaintenance();

  // Maintenance wins over a missing connection, in the same order as the pages are chosen below.
  // With neither, `cover` is false.
  const cover = maintenance ? 'Maintainence Screen Shown' : connection === 'offline' && 'No Internet Screen';
  // Depends on the name alone: new texts during a running maintenance log nothing, while a change
  // from the offline page to maintenance logs again.
  useEffect(() => {
    if (!cover) return;
    Keyboard.dismiss();
    logService({ name: cover });
  }, [cover]);

  return (
    <EnvironmentContext value={environment}>
      {/* in a browser, the tabulator key must not reach what is covered */}
      <View
        style={{ flex: 1, backgroundColor: themes[theme].screen.black01 }}
        aria-hidden={Boolean(cover)}
        {...{ inert: Boolean(cover) }}
      >
        <CoverContext value={Boolean(cover)}>
          <CrashBoundary>{children}</CrashBoundary>
        </CoverContext>
      </View>
      <ConnectionBar connection={connection} />
      {maintenance ? (
        <FallbackPage
          picture={
            <Image
              src={maintenance.image ?? `${calculatedENV('ASSET_URL')}/assets/under_maintenance_white.png`}
              width={200}
              resizeMode="contain"
              sameForLight={false}
            />
          }
          title={maintenance.title ?? 'Under Maintenance'}
          text={maintenance.subTitle ?? SORRY}
        />
      ) : (
        connection === 'offline' && (
          <FallbackPage
            picture={<NoInternetPicture />}
            title="No Internet"
            titleVariant="header3"
            text="Check your connection and try again."
            onRetry={retry}
          />
        )
      )}
      {!cover && <MaintenanceSheet />}
    </EnvironmentContext>
  );
}
