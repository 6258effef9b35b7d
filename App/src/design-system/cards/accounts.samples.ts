/*
 * Lists sample cards for accounts, wallet addresses, contacts, documents and ways to pay, in named
 * groups. Most are nodes, looked up by a name that `fragment.ts` registers. `CryptoAddressCard`
 * has no name there, so the component itself is handed to `fromCode`. All values are fixed, and
 * every handler comes from `press`.
 */
import { node, text } from '@/core/nodes';
import { coinLogo, fromCode, named, press, type Samples } from '@/design-system/frame/samples';
import { CryptoAddressCard } from './CryptoAddressCard';

/**
 * For cards that call their action something other than `onClick`, such as `onIconClick` or
 * `onPillClick`. Where the name is `onClick`, `press` is passed whole as `actions`.
 */
const pressed = press.onClick;
/**
 * Shared by the three address cards, which differ only in what is added: a label with a
 * description, the accordion type with a label, or nothing.
 */
const address = {
  icon: coinLogo('ethereum'),
  title: 'My hardware wallet',
  subTitle: '0x71C7656EC7ab88b098defB751B7401B5f6d8976F',
};

/**
 * Some values cover different forms of the same prop. `mobileNumber` comes once as a number and
 * once as a string with a country code, and one pill is disabled. The text of `rnCopyCard` has no
 * spaces, so it offers no word boundary to wrap at.
 */
export const samples: Samples = {
  title: 'Accounts and contacts',
  about: 'Where money and coins go, ways to pay, and people to invite.',
  nodes: [
    named(
      'An account to pay into',
      node('beneficiaryCard', {
        beneficiaryCardItems: [
          { label: 'Account number', value: '50100 4412 9087' },
          { label: 'IFSC code', value: 'HDFC0000123' },
          { label: 'Beneficiary', value: 'Orvanta Technologies Private Limited, escrow account' },
        ],
        footerText: 'Pay from your own bank account only.',
        actions: { onIconClick: pressed },
      }),
    ),
    named(
      'A text to copy',
      node('copyCard', { text: 'UTR 401234567890', backgroundColor: 'black01' }),
      node('rnCopyCard', {
        text: '0x71C7656EC7ab88b098defB751B7401B5f6d8976F0x71C7656EC7ab88b098defB751B',
        textWrap: true,
        ellipsizeMode: 'tail',
        backgroundColor: 'black01',
      }),
    ),
    named(
      'Addresses of wallets',
      fromCode(CryptoAddressCard, {
        ...address,
        ctaLabel: 'Cancel',
        description: 'The wallet address will be activated in 24 hrs.',
      }),
      fromCode(CryptoAddressCard, { ...address, type: 'accordion', ctaLabel: 'Delete' }),
      fromCode(CryptoAddressCard, address),
    ),
    named(
      'Contacts',
      node('inviteContactCard', {
        name: 'Asha Krishnamurthy Venkataraman',
        mobileNumber: 9876543210,
        pillLabel: 'Invite',
        actions: { onPillClick: pressed },
      }),
      node('inviteContactCard', {
        name: 'Ravi',
        mobileNumber: '+919876500001',
        pillLabel: 'Invited',
        isPillDisabled: true,
      }),
    ),
    named(
      'Papers for a check',
      node(
        'kycInfoCard',
        { title: 'Have these ready', titleSize: 'title2', addDivider: true, borderColor: 'black03' },
        ...['PAN card', 'Aadhaar', 'Signature'].map((name) =>
          text(name, { variant: 'label1', textAlign: 'center' }),
        ),
      ),
    ),
    named(
      'Ways to pay',
      node(
        'paymentMethodCard',
        {
          title: 'UPI',
          titleColor: 'black01',
          backgroundColor: 'purple08',
          badgeLabel: 'INSTANT',
          badgeTextColor: 'white_white',
          actions: press,
        },
        text('Up to ₹1,00,000 a day', { variant: 'label1', color: 'black03' }),
      ),
      node(
        'paymentMethodCard',
        { title: 'Bank transfer', titleColor: 'black01', backgroundColor: 'green08', actions: press },
        text('No limit. Takes up to 30 minutes.', { variant: 'label1', color: 'black03' }),
      ),
    ),
  ],
};
