import { pictureAt } from '../../parts';
import { type Area, webPage } from '../../server/area';
import { fundSheet, termsSheet } from './pages';

const ticketForm = `<style>label{display:grid;gap:4px}input,textarea,button{font:inherit;padding:8px}</style><h1>Submit a request</h1>
<form action="/hc/en-us" style="display:grid;gap:16px">
  <input type="hidden" name="return_to" value="/hc/requests">
  <label>Phone number <input id="request_custom_fields_1000000000010"></label>
  <label>Your e-mail address <input id="request_anonymous_requester_email"></label>
  <label>How can we help? <textarea name="question" rows="4"></textarea></label>
  <button>Submit</button>
</form>`;
const article = `<nav class="navbar">Blog</nav><div class="page-heading-bar" style="margin-top:80px"><h1>What is a blockchain?</h1></div>
<p>A blockchain is a list of records that many computers keep together. Each new record seals all earlier ones.</p>
<p><a href="/hc/en-us">Read on</a></p><footer class="mob-footer">Share this article</footer>`;
const vantor = `<style>body{background:#121319;color:#fff;padding-top:40px}button{padding:12px 24px}</style><h1>Vantor</h1>
<p>Order books, charts and futures for professional traders.</p>
<button onclick="ReactNativeWebView.postMessage(JSON.stringify({action:'OPEN',screen:'HOME'}))">Back to Orvanta</button>`;

/** What surrounds the screens: install attribution, and the web pages that the app shows as they are. */
export const shell: Area = {
  operations: {
    fetchAdjustAppToken: () => ({ appToken: 'sandbox' }),
    updateAdjustAttributionData: () => ({ success: true }),
    getMFInvestorAndKYCData: () => ({
      investorDetails: { is_kyc_complete: true, is_ready_for_trade: true },
      kycDetails: { mf_journey_started: true, kra_status: 'COMPLETED', express_kyc_status: 'COMPLETED' },
    }),
  },
  pages: { getMutualFundBottomSheetLayout: fundSheet, getTosBottomSheetLayout: termsSheet },
  documents: {
    // PUT another one in their place to close the app, or mutual funds and fixed deposits
    'maintenance_screen/data': () => ({ status: false }),
    'maintenance_sheet/data': (_, { origin }) => ({
      isMFUnderMaintenance: false,
      isFDUnderMaintenance: false,
      maintenanceBottomSheetData: {
        image: pictureAt(origin, 'under_maintenance_white'),
        title: 'We will be right back',
        subTitle: 'This part of the app is under maintenance. Your investments are safe.',
        users: [],
      },
    }),
  },
  rest: {
    'GET /articles/blockchain': () => webPage('What is a blockchain? An introduction for beginners', article),
    'GET /hc/en-us': () =>
      webPage('Help centre', '<h1>Help centre</h1><p>Your request has been received.</p>'),
    'GET /hc/requests/new': () => webPage('Submit a request', ticketForm),
    'GET /s/mobile-support': () => webPage('Submit a request', ticketForm),
    'GET /vantor': () => webPage('Vantor', vantor),
    'GET /leaderboard': () => webPage('Leaderboard', '<h1 style="margin-top:56px">Leaderboard</h1>'),
  },
};
