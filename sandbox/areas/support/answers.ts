import { type Area, webPage } from '../../server/area';
import { account } from './account';
import { help } from './help';
import { inbox } from './inbox';

const CLOSING = `<p>Sell your investments and withdraw your money first. We close your account once it is empty, and keep
only what the law asks for.</p>`;

const ticketForm = ({
  topic,
}: {
  topic?: string;
}) => `<h1>${topic === 'closing' ? 'Close your account' : 'Write to us'}</h1>
${topic === 'closing' ? CLOSING : ''}
<form action="/hc/en-us" style="display:grid;gap:20px">
  <input type="hidden" name="return_to" value="/hc/requests">
  <label>Phone number <input id="request_custom_fields_1000000000010"></label>
  <label>Your email address <input id="request_anonymous_requester_email"></label>
  <label>How can we help?
    <textarea name="question" rows="4" required>${topic === 'closing' ? 'Please close my account.' : ''}</textarea>
  </label>
  <button>Submit</button>
</form>`;

/** The help centre, a site of its own. */
const common: Area = {
  rest: {
    'GET /hc/en-us': () =>
      webPage('Help centre', '<h1>Help centre</h1><p>Your request has been received.</p>'),
    'GET /hc/requests/new': (about) => webPage('Write to us', ticketForm(about)),
    'GET /s/mobile-support': (about) => webPage('Write to us', ticketForm(about)),
  },
};

export const support: readonly Area[] = [common, account, help, inbox];
