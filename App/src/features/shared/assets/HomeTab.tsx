import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { PageView } from '@/sdui/page/ServerPage';
import type { ServerPageState } from '@/sdui/page/useServerPage';

interface HomeTabProps {
  page: ServerPageState;
  /** The user is on this tab. */
  isFocused: boolean;
}

const steps = { size: 4, wait: 50, first: 400 };

/** A page on a tab of an asset class's home. Pulling the home down loads the page of the open tab again. */
export function HomeTab({ page, isFocused }: HomeTabProps) {
  const isPulled = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
  const refresh = useEffectEvent(async () => {
    await page.refresh('pull');
    setEntries({ tabularScreenOnRefreshLoading: false });
  });
  useEffect(() => {
    if (isPulled && isFocused) void refresh();
  }, [isPulled, isFocused]);

  return (
    <View style={{ marginTop: 20 }}>
      {page.isLoading ? (
        <Skeleton type="crypto_home" />
      ) : (
        <PageView page={page} steps={steps} isFocused={isFocused} isWhole isPart />
      )}
    </View>
  );
}
