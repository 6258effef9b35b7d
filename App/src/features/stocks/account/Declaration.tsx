import { View } from 'react-native';
import { APP_NAME } from '@/core/config/appName';
import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { mergeField } from '@/data/store/put';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Link } from '@/design-system/basics/Link';
import { Text } from '@/design-system/basics/Text';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { log } from './log';
import { openDisclosures, openPage, openPolicies, openTerms } from './papers';
import type { Place } from './place';
import type { Known } from './preparation';

const WORDS = `By checking this, I have read and agree to the <a href='terms'>Terms and Conditions</a> to buy US Stocks on ${APP_NAME}, the <a href='disclosures'>Disclosures</a> of the US Broker and their <a href='policies'>Partner's Policies.</a>

I also confirm that I am not:
  •  A Politically Exposed Person
  •  A Director / Official of public company
  •  Employed by a brokerage firm <a href='exposed'>Learn more</a>

I hereby authorize ${APP_NAME} to submit the <a href='details'>additional KYC information</a> on my behalf, to open a US trading account under my name.`;

/** Passed to the pages that open from here: leaving them brings the declaration back. */
const from = { oneClickKyc: true } as const;

const pages: Readonly<Record<string, () => void>> = {
  terms: () => openTerms(from),
  disclosures: () => openDisclosures(from),
  policies: () => openPolicies(from),
  exposed: () => openPage(calculatedENV('US_STOCKS_PEP_ARTICLE_URL'), 'Learn More', from),
};

interface DeclarationProps {
  address: string;
  place: Place;
  /** What the backend already knows of the user, and the broker will be told. */
  known: Known;
  hasAgreed: boolean;
  /** Lets the user correct the address that they have just entered. */
  onChangePlace?: () => unknown;
  onSubmit: () => unknown;
}

/** What the user confirms, to open an account for US stocks in one step. */
export function Declaration({ address, place, known, hasAgreed, onChangePlace, onSubmit }: DeclarationProps) {
  const { busy, run: submit } = useSingleFlight(onSubmit);
  const showDetails = () => {
    log('KYC declaration Additional Information Clicked');
    navigate('KYC_ADDITONAL_DETAILS', {
      Address: address,
      Pincode: place.Pincode,
      City: place.District,
      State: place.State,
      Country: place.Country,
      'Employment Status': known.employmentStatus,
      'Employment Sector': known.employmentSector,
      'ABA Investment Experience': known.abaInvestmentExperience,
      'Risk Tolerance': known.riskTolerance,
      'Annual Income': known.annualIncome,
      'Net Worth': known.networthTotal,
      'Liquid worth': known.networthLiquid,
    });
  };
  const open = (page: string) => {
    closeSheet();
    (pages[page] ?? showDetails)();
  };
  const agree = (consent: boolean) => {
    log('KYC Declaration checkbox Clicked', { checkBoxSelected: String(consent) });
    mergeField('kyc', 'oneClickKycDetails', { consent });
  };
  const contactSupport = () => {
    log('KYC Declaration Support Button Clicked');
    closeSheet();
    openPage(calculatedENV('US_STOCKS_PEP_SUPPORT_ARTICLE_URL'), 'Contact Support', from);
  };
  return (
    <View style={{ gap: 16 }}>
      <Text variant="header3" weight={800}>
        You're almost done!
      </Text>
      <Text variant="label1" color="grey01_black04">
        Before we proceed, we need your confirmation on the following information.
      </Text>
      {onChangePlace && !busy && (
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 16 }}>
          <Text variant="label1" weight={700} flexShrink={1}>
            {[address, place.District, place.Pincode].filter(Boolean).join(', ')}
          </Text>
          <Link variant="label1" weight={700} color="blue01" underline="none" onClick={onChangePlace}>
            Change
          </Link>
        </View>
      )}
      <Card color="black01" radius="md" p="sm">
        <CheckBox
          label={WORDS}
          labelVariant="label1"
          labelLinkColor="blue01"
          hasLinks
          isSelected={hasAgreed}
          onClick={busy ? undefined : agree}
          onLinkClick={open}
        />
      </Card>
      {hasAgreed ? (
        <Button title="Submit" isButtonFluid onClick={submit} />
      ) : (
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <View style={{ flex: 1 }}>
            <Button title="Contact Support" variant="secondary" isButtonFluid onClick={contactSupport} />
          </View>
          <View style={{ flex: 1 }}>
            <Button title="Submit" isButtonFluid disabled />
          </View>
        </View>
      )}
    </View>
  );
}
