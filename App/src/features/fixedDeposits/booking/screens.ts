export { BuyPage } from './BuyPage';
export { PaymentPage, PreviewPage, TermsPage } from './PayPages';
export { ResultPage } from './ResultPage';
