import { box } from '@/core/nodes';
import { own } from '@/core/records';
import { link, open, tile } from '../../parts';
import { type Answer, type Area, done, Refusal, signedIn, webPage } from '../../server/area';
import { RETURNING } from '../../world/accounts';
import { identityOf } from '../../world/identity';
import { answersOf, complete, type Fields, handIn, REFUSED } from '../../world/usAccount';

/** A PIN code that looks valid but has no place. */
const NOWHERE = '999999';

interface Body extends Fields {
  businessIdentifier?: string;
  identityDataType?: string;
  detailIdentifier?: string;
  postalCode?: string;
  signedBy?: string;
}

const save: Answer = ({ businessIdentifier, identityDataType, detailIdentifier, ...more }: Body, caller) => {
  const answers = answersOf(signedIn(caller));
  if (more.postalCode === NOWHERE)
    return {
      success: false,
      msg: 'Please check your address',
      data: { errors: [{ postalCode: 'This PIN code does not exist' }] },
    };
  answers.known = { ...answers.known, ...more };
  return { status: 'success' };
};

/** A few places in India, by the first two digits of their PIN codes. */
const PLACES: Readonly<Record<string, readonly [district: string, state: string]>> = {
  11: ['New Delhi', 'Delhi'],
  30: ['Jaipur', 'Rajasthan'],
  40: ['Mumbai', 'Maharashtra'],
  50: ['Hyderabad', 'Telangana'],
  56: ['Bengaluru', 'Karnataka'],
  60: ['Chennai', 'Tamil Nadu'],
  68: ['Ernakulam', 'Kerala'],
  70: ['Kolkata', 'West Bengal'],
};

const findPlace: Answer = ({ id = '' }: { id?: string }) => {
  const [District, State] = own(PLACES, id.slice(0, 2)) ?? [];
  return District
    ? [{ Status: 'Success', PostOffice: [{ District, State, Country: 'India', Pincode: id }] }]
    : [{ Status: 'Error', PostOffice: null }];
};

/** What the broker is told in addition to the declaration. */
const OTHERS = {
  employmentStatus: 'Private Sector',
  employmentSector: 'Information Technology',
  abaInvestmentExperience: '1-5 years',
  riskTolerance: 'Medium',
  annualIncome: '10-25 Lakhs',
  networthTotal: '25-50 Lakhs',
  networthLiquid: '1-10 Lakhs',
};

const prepare: Answer = (_, caller) => {
  const isAddressKnown = signedIn(caller).phone === RETURNING.phone;
  return {
    status: 'success',
    data: {
      missing_info: [isAddressKnown ? 'pincode' : 'address'],
      additional_data: {
        ...OTHERS,
        ...(isAddressKnown ? { address: '4, Church Street' } : { pincode: 600_004 }),
      },
    },
  };
};

interface Declared {
  address?: string;
  pincode?: string;
  city?: string;
  state?: string;
  user_consent?: boolean;
}
const declare: Answer = ({ data = {} }: { data?: Declared }, caller) => {
  const account = signedIn(caller);
  const { address, pincode, city, state, user_consent } = data;
  return done(() => {
    if (!user_consent || !address || !pincode) throw new Refusal(400, 'Your declaration is not complete');
    const untold = { gender: '', maritalStatus: '', address2: '' };
    handIn(account, { ...complete, ...untold, address1: address, postalCode: pincode, city, state });
    return { status: 'success' };
  });
};

const support: Answer = () =>
  webPage(
    'You can still open an account',
    '<h1>You can still open an account</h1><p>Choose “Write to us” in Help, and we will open it with the broker for you.</p>',
  );
/** The path of this page in the help centre. */
const ARTICLE =
  '/hc/en-us/articles/1000000000020-I-am-a-Politically-Exposed-Person-Director-Official-of-a-US-listed-public-company-or-I-am-employed-by-a-US-brokerage-firm-How-do-I-continue-to-create-my-US-trading-account-';

/** Links on the home of US stocks, for users without an account. */
export const usAccountLinks = box(
  { width: '100%' },
  tile(
    link('us_stocks', 'Buy US stocks', {
      name: 'goToPagePostUSKycValidation',
      page: 'MARKET',
      params: { assetType: 'USST' },
    }),
    link('id', 'Your details for the US broker', open('PERSONALDETAILS')),
  ),
);

/** The account at the broker of US stocks. */
export const account: Area = {
  operations: { getUSSKycData: prepare, submitUSSKyc: declare },
  rest: {
    'GET /us-stocks/api/v1/get_user_details': (_, caller) => {
      const user = signedIn(caller);
      return { status: 'success', data: { ...answersOf(user).known, kycStatus: identityOf(user).usStocks } };
    },
    'POST /us-stocks/api/v1/save_user_identity_data': save,
    'POST /us-stocks/api/v1/submit_for_kyc_processing': ({ signedBy }: Body, caller) => {
      handIn(signedIn(caller), { signedBy });
      return { status: 'success' };
    },
    'GET /pincode/*': findPlace,
    'GET /disclosures/': () =>
      webPage(
        'Disclosures',
        '<h1>Disclosures</h1><p>You buy and sell US stocks through a broker in the United States. Prices change, and you can lose the money you invest.</p>',
      ),
    'GET /articles/pep': () =>
      webPage(
        'Who is a politically exposed person?',
        '<h1>Who is a politically exposed person?</h1><p>People who hold an important public office, their family and close associates. Directors and officers of companies listed in the United States, and employees of brokers there, also have to tell us.</p>',
      ),
    'GET /articles/pep-support': support,
    [`GET ${ARTICLE}`]: support,
  },
  endings: {
    [REFUSED]: 'As a signature or an address for US stocks: the broker refuses the account.',
    [NOWHERE]: 'As a PIN code: it does not exist.',
  },
};
