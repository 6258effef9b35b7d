import { View } from 'react-native';
import type { AnyRecord } from '@/core/records';
import { MF_BOTTOMSHEET_LAYOUT } from '@/data/catalogue/funds';
import { GET_TOS_BOTTOMSHEET_LAYOUT } from '@/data/catalogue/kyc';
import { Button } from '@/design-system/basics/Button';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { componentState } from '@/sdui/kit/componentState';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { type PageRequest, useServerPage } from '@/sdui/page/useServerPage';
import { handleCloseBottomSheet } from './handlers';

/** What whoever opens one of these sheets says about it. */
export interface SheetRequest {
  currentBottomSheet?: string;
  queryParams?: AnyRecord;
  payloadData?: AnyRecord;
}

function LayoutSheet(request: PageRequest) {
  const { layout, hasFailed, retry } = useServerPage(request);
  if (layout) return <LayoutNodes nodes={layout.nodes} />;
  if (hasFailed)
    return (
      <View>
        <LoadFailed onRetry={retry} />
        {/* a tap beside the sheet may not close it */}
        <Button title="Close" variant="secondary" onClick={handleCloseBottomSheet} />
      </View>
    );
  return [96, 46].map((height) => (
    <Shimmer key={height} style={{ height, borderRadius: 12, marginVertical: 4 }} />
  ));
}

/** The sheet of a mutual-fund page, which the server builds by its name and parameters. */
export const MutualFundBottomsheet = ({
  currentBottomSheet,
  queryParams = {},
  payloadData,
}: SheetRequest) => (
  <LayoutSheet
    // every opening is a new question, whatever the server is told
    key={JSON.stringify(payloadData)}
    document={MF_BOTTOMSHEET_LAYOUT}
    variables={{ currentBottomSheet, queryParams }}
    complete={(params) => ({
      params: { ...params, disableMFRiskProfile: componentState().disableMFRiskProfile },
    })}
  />
);

/** The terms that the user has not accepted yet. */
export const TosBottomSheet = ({ payloadData }: SheetRequest) => (
  <LayoutSheet document={GET_TOS_BOTTOMSHEET_LAYOUT} variables={{ params: payloadData?.consent }} />
);
