import { View } from 'react-native';
import type { AwaitedProps } from '@/core/react/later';
import type { AnyRecord } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { type PageRequest, useServerPage } from '@/sdui/page/useServerPage';
import { closeSheet } from './closeSheet';

/** What whoever opens a sheet says about it. */
export interface SheetRequest {
  currentBottomSheet?: string;
  queryParams?: AnyRecord;
  payloadData?: AnyRecord;
}

/** In place of a sheet's content that is on its way. */
export function AwaitedContent({ hasFailed, retry }: AwaitedProps) {
  if (hasFailed)
    return (
      <View>
        <LoadFailed onRetry={retry} />
        {/* a tap beside the sheet may not close it */}
        <Button title="Close" variant="secondary" onClick={closeSheet} />
      </View>
    );
  return [96, 46].map((height) => (
    <Shimmer key={height} style={{ height, borderRadius: 12, marginVertical: 4 }} />
  ));
}

/** A sheet whose content the server describes. */
export function LayoutSheet(request: PageRequest) {
  const { layout, hasFailed, retry } = useServerPage(request);
  return layout ? (
    <LayoutNodes nodes={layout.nodes} />
  ) : (
    <AwaitedContent hasFailed={hasFailed} retry={retry} />
  );
}
