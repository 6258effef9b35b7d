import { MF_BOTTOMSHEET_LAYOUT } from '@/data/catalogue/funds';
import { entries } from '@/data/store/entries';
import { LayoutSheet, type SheetRequest } from '@/features/shared/sheets/LayoutSheet';

/** The sheet of a mutual-fund page, which the server builds by its name and parameters. */
export function FundSheet({ currentBottomSheet, queryParams = {}, payloadData }: SheetRequest) {
  return (
    <LayoutSheet
      // a sheet that is opened for something else loads again, even if its request is the same
      key={JSON.stringify(payloadData)}
      document={MF_BOTTOMSHEET_LAYOUT}
      variables={{ params: { currentBottomSheet, queryParams } }}
      complete={({ params }) => ({
        params: { ...params, disableMFRiskProfile: entries().disableMFRiskProfile },
      })}
    />
  );
}
FundSheet.needsRequest = true as const;
