import { APP_NAME } from '@/core/config/appName';
import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import { openBottomSheet } from '@/data/store/sheets';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { FloatingIdentity } from '@/features/shared/sheets/FloatingIdentity';
import { Prompt } from '@/features/shared/sheets/Prompt';

/** The declaration for US stocks takes the place of the sheet that invites to it. */
function getStarted() {
  closeSheet();
  openBottomSheet('oneClickKyc');
}

export const StartTradingUsStock = () => (
  <Prompt
    title="Start Trading US Stocks!"
    content={`Create a US stocks account to start trading on ${APP_NAME}.`}
    buttons={[{ title: 'Get Started', press: getStarted, event: 'Us Stock Get Started clicked' }]}
    isLogged
  />
);

export function exploreUsStocks() {
  closeSheet();
  navigate('MARKET', { assetType: 'USST' });
}

export const AccountUnderReviewUsStock = () => (
  <Prompt
    title="Account Under review"
    content={"We're verifying your US stocks application.\nThis won't take long!"}
    picture={<FloatingIdentity />}
    buttons={[{ title: 'Explore US Stocks', press: exploreUsStocks, event: 'Explore us stock clicked' }]}
    isLogged
  />
);

const WHY_REFUSED =
  '/hc/en-us/articles/1000000000020-I-am-a-Politically-Exposed-Person-Director-Official-of-a-US-listed-public-company-or-I-am-employed-by-a-US-brokerage-firm-How-do-I-continue-to-create-my-US-trading-account-';

function contactSupport() {
  closeSheet();
  navigate('GENERIC_WEBVIEW', {
    webURL: calculatedENV('US_STOCKS_HELP_CENTRE_ORIGIN') + WHY_REFUSED,
    articleTitle: 'Contact Support',
  });
}

export const AccountCreationFailedUsStock = () => (
  <Prompt
    title="Account Creation Failed"
    content="Oops! We could not verify your application"
    buttons={[{ title: 'Contact Support', press: contactSupport, event: 'Contact Support clicked' }]}
    isLogged
  />
);
