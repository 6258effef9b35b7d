/*
 * Joins the areas of the mutual fund screens into one list, and adds a few small answers of its
 * own.
 */
import type { Area } from '../../server/area';
import { investorId } from '../../world/accounts';
import { aadhaar } from './aadhaar';
import { account } from './account';
import { explore } from './explore';
import { fund } from './fund';
import { mandates } from './mandates';
import { nominees } from './nominees';
import { orders } from './orders';
import { sips } from './sips';

const common: Area = {
  operations: {
    getEncryptedUuid: ({ uuid = '' }: { uuid?: string }) => investorId(uuid),
    // Numbers the consents by position: three params give 101, 102 and 103, none give an empty
    // list.
    submitMFUserConsent: ({ params = [] }: { params?: readonly unknown[] }) => params.map((_, i) => 101 + i),
  },
  documents: {
    'mf_users/*': ({ id = '' }: { id?: string }) => ({ [id]: { gateway: 'bse' } }),
  },
};

/**
 * The area is spread last, so a tenant that it names itself wins over this default.
 */
export const funds: readonly Area[] = [
  common,
  account,
  aadhaar,
  explore,
  fund,
  mandates,
  nominees,
  orders,
  sips,
].map((area) => ({ tenant: 'MUTUAL_FUNDS', ...area }));
