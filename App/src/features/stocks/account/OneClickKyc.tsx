import { useState } from 'react';
import { failure } from '@/content/animations/outcomes';
import { calculatedENV } from '@/core/config/settings';
import { useAnswer } from '@/core/react/useAnswer';
import { mergeField } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Lottie } from '@/design-system/basics/Lottie';
import { AwaitedContent } from '@/features/shared/sheets/LayoutSheet';
import { Prompt } from '@/features/shared/sheets/Prompt';
import { AccountCreationFailedUsStock, exploreUsStocks } from './accountPrompts';
import { Declaration } from './Declaration';
import { log } from './log';
import { PlaceForm } from './PlaceForm';
import type { Entered } from './place';
import { loadPreparation } from './preparation';
import { type Complaint, FAILED, submitDeclaration } from './submitDeclaration';

const page = { page: 'KYC Bottom Sheet' };
const explore = () => {
  log('Explore US Stocks button clicked', page);
  exploreUsStocks();
};

const UnderReview = () => (
  <Prompt
    title="Account Under review"
    content="We are verifying your account. This won't take long."
    contentVariant="label1"
    picture={
      <Image src={`${calculatedENV('ASSET_URL')}/assets/review.png`} alt="review" width={160} height={160} />
    }
    buttons={[{ title: 'Ok', press: explore }]}
  />
);

const Opened = () => (
  <Prompt
    title="Your account is open"
    content="You can trade US stocks now."
    buttons={[{ title: 'Explore US Stocks', press: explore }]}
  />
);

const NotOpened = ({ words, isUnconfirmed, onRetry }: Complaint & { onRetry: () => void }) => (
  <Prompt
    title={isUnconfirmed ? 'Not confirmed yet' : 'Failed'}
    content={words}
    contentVariant="label1"
    picture={
      isUnconfirmed ? (
        <Icon name="circled_info_white" size="xxl" />
      ) : (
        <Lottie source={failure} autoPlay loop={false} width={300} height={300} />
      )
    }
    buttons={[{ title: isUnconfirmed ? 'Check again' : 'Try Again', press: onRetry }]}
  />
);

/** Opens an account for US stocks in one step, for users who have proved their identity. */
export function OneClickKyc() {
  const [round, setRound] = useState(1);
  const [isSent, setSent] = useState(false);
  const [complaint, complain] = useState<Complaint>();
  // the user begins each round: by itself, the sheet must not change under their finger
  const preparation = useAnswer(`round ${round}`, loadPreparation);
  const entered = useStore(({ kyc }) => kyc.oneClickKycDetails as Entered);
  // tries again in place: a sheet that closes and opens again at once keeps its old state
  const retry = () => {
    log('Try again button clicked.', page);
    complain(undefined);
    setRound(round + 1);
  };
  if (isSent) return <UnderReview />;
  if (complaint || preparation.hasFailed)
    return <NotOpened {...(complaint ?? { words: FAILED })} onRetry={retry} />;
  if (!preparation.value || !preparation.isCurrent) return <AwaitedContent hasFailed={false} retry={retry} />;

  const { kycStatus, missing, known } = preparation.value;
  if (kycStatus === 'PROCESSING') return <UnderReview />;
  if (kycStatus === 'PASS') return <Opened />;
  if (kycStatus === 'FAIL') return <AccountCreationFailedUsStock />;

  const address = entered.Address || (known.address ?? '');
  if (missing.length && !entered.payload)
    return <PlaceForm missing={missing} address={address} pin={entered.Pincode ?? known.pincode ?? ''} />;
  const declared = {
    address,
    place: entered.payload ?? {
      District: known.city,
      State: known.state,
      Country: known.country,
      Pincode: known.pincode,
    },
    hasAgreed: entered.consent !== false,
  };
  const submit = async () => {
    const complaint = await submitDeclaration(declared);
    if (complaint) complain(complaint);
    else setSent(true);
  };
  const change = () => mergeField('kyc', 'oneClickKycDetails', { payload: undefined });
  return (
    <Declaration
      {...declared}
      known={known}
      onChangePlace={missing.length ? change : undefined}
      onSubmit={submit}
    />
  );
}
