import type { Area } from '../../server/area';
import { termsSheet } from './pages';

export const kyc: Area = {
  pages: { getTosBottomSheetLayout: termsSheet },
};
