import { View } from 'react-native';
import type { AwaitedProps } from '@/core/react/later';
import type { AnyRecord } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { type PageRequest, useServerPage } from '@/sdui/page/useServerPage';
import { closeSheet } from './closeSheet';

/** What the caller passes when it opens the sheet. */
export interface SheetRequest {
  currentBottomSheet?: string;
  queryParams?: AnyRecord;
  payloadData?: AnyRecord;
}

/** Shown in place of a sheet's content while that loads, or when it has failed. */
export function AwaitedContent({ hasFailed, retry }: AwaitedProps) {
  if (hasFailed)
    return (
      <View>
        <LoadFailed onRetry={retry} />
        {/* some sheets do not close by a tap outside of them */}
        <Button title="Close" variant="secondary" onClick={closeSheet} />
      </View>
    );
  return [96, 46].map((height) => (
    <Shimmer key={height} style={{ height, borderRadius: 12, marginVertical: 4 }} />
  ));
}

/** A sheet whose content the server describes. */
export function LayoutSheet<V extends object>(request: PageRequest<V>) {
  const { layout, hasFailed, retry } = useServerPage(request);
  return layout ? (
    <LayoutNodes nodes={layout.nodes} />
  ) : (
    <AwaitedContent hasFailed={hasFailed} retry={retry} />
  );
}
