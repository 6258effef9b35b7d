/*
 * Builds the web pages of the help centre and joins the four areas of the support into one list.
 * Two addresses show the same form, and a topic in the request picks its heading, its advice and
 * the first words of the message. The form is sent by GET to /hc/en-us, which answers with a fixed
 * confirmation and keeps nothing.
 */
import { own } from '@/core/records';
import { type Area, type Content, webPage } from '../../server/area';
import { account } from './account';
import { help } from './help';
import { inbox } from './inbox';

/** What the user may write about, with what the form says of it, and the message with which it begins. */
const TOPICS = {
  closing: {
    title: 'Close your account',
    words:
      'Sell your investments and withdraw your money first. We close your account once it is empty, and keep only what the law asks for.',
    question: 'Please close my account.',
  },
};
const ANY = { title: 'Write to us', words: '', question: '' };

function ticketForm({ topic }: { topic?: string }): Content {
  // A topic that is not found in TOPICS gets the plain form. The topic itself is not written into
  // the page, only the texts of the chosen entry.
  const { title, words, question } = own(TOPICS, topic) ?? ANY;
  return webPage(
    'Write to us',
    `<h1>${title}</h1>
${words && `<p>${words}</p>`}
<form action="/hc/en-us" style="display:grid;gap:20px">
  <input type="hidden" name="return_to" value="/hc/requests">
  <label>Phone number <input id="request_custom_fields_1000000000010"></label>
  <label>Your email address <input id="request_anonymous_requester_email"></label>
  <label>How can we help? <textarea name="question" rows="4" required>${question}</textarea></label>
  <button>Submit</button>
</form>`,
  );
}

/** The help centre, a site of its own. */
const common: Area = {
  rest: {
    'GET /hc/en-us': () =>
      webPage('Help centre', '<h1>Help centre</h1><p>Your request has been received.</p>'),
    'GET /hc/requests/new': ticketForm,
    'GET /s/mobile-support': ticketForm,
  },
};

export const support: readonly Area[] = [common, account, help, inbox];
