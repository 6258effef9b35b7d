import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { ChartSkeleton } from '@/charts/ChartSkeleton';
import type { LayoutNode } from '@/core/layout';
import { useLatest } from '@/core/react/useLatest';
import { readKeys } from '@/core/records';
import { entries } from '@/data/store/entries';
import { renderPlain } from '@/sdui/core/renderNode';
import { fetchWidgets, missingFiles } from '@/sdui/kit/registries';
import { tryAgain } from '@/sdui/kit/tryAgain';

const logServiceEvent = {
  timeClicked: { name: 'Asset Page Time Clicked' },
  graphTypeClicked: { name: 'Asset Page Graph Type Clicked' },
};

/** Height of the chart, and of the buttons below it. */
const HEIGHT = 385;
const BUTTONS = 56;

/** The price chart of a coin. Its space is reserved while it loads, so that the page does not jump. */
export function PriceChart({ symbol }: { symbol: string }) {
  const [node] = useState((): LayoutNode => {
    const coin = (field: string) => readKeys(entries().allCoins, [symbol, field]);
    const now = { price: coin('ltp_rate'), percentChange: coin('change_day') };
    const asked = { symbol, category: 'CRYPTO', shouldFetch: true, logServiceEvent };
    return { type: 'assetGraph', attributes: { ...asked, ...now } };
  });
  const [file, setFile] = useState(missingFiles([node]).length ? 'awaited' : 'here');
  const fetch = useLatest(
    () => fetchWidgets([node]),
    () => setFile('here'),
    {
      failed: () => setFile('failed'),
      repeats: true,
    },
  );
  const start = useEffectEvent(() => void fetch());
  const isAwaited = file === 'awaited';
  useEffect(() => {
    if (isAwaited) start();
  }, [isAwaited]);
  return (
    <View style={{ minHeight: HEIGHT + BUTTONS, justifyContent: file === 'failed' ? 'center' : undefined }}>
      {file === 'here' ? (
        renderPlain(node, 'chart')
      ) : file === 'failed' ? (
        renderPlain(
          tryAgain(() => setFile('awaited')),
          'failed',
        )
      ) : (
        <ChartSkeleton height={HEIGHT} />
      )}
    </View>
  );
}
