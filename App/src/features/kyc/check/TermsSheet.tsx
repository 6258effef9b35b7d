import { GET_TOS_BOTTOMSHEET_LAYOUT } from '@/data/catalogue/kyc';
import { LayoutSheet, type SheetRequest } from '@/features/shared/sheets/LayoutSheet';

/** The terms that the user has not accepted yet. */
export function TermsSheet({ payloadData }: SheetRequest) {
  return <LayoutSheet document={GET_TOS_BOTTOMSHEET_LAYOUT} variables={{ params: payloadData?.consent }} />;
}
TermsSheet.keepOpenOnOverlayClick = true as const;
TermsSheet.needsRequest = true as const;
