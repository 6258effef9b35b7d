import { APP_NAME } from '@/core/config/appName';
import { contract, missing } from './paper';

/** What the user and the company agree on for US stocks. `disclosures` is the address of the broker's own page. */
export const usStockTerms = (disclosures: string) =>
  contract('Terms of Service and Disclaimer for US Stocks', [
    ['Please read these terms before you trade'],
    [
      '1. General',
      `${APP_NAME} offers US stocks on its platform. Vuvediv, a firm of [owner of the partner], connects you with [US broker], which carries out your orders.`,
      `Their own papers apply, too: ${missing("partner's user agreement")} and the <a href="${disclosures}">disclosures of the US broker</a>.`,
      `You accept these terms when you agree to them in the app, or when you trade. They bind you and ${APP_NAME}. ${APP_NAME} does not answer for losses on investments.`,
    ],
    [
      `2. Use of market data (${missing('terms for market data')})`,
      'You use prices for yourself alone, and not for your work.',
      'You are not registered with a regulator of securities or commodities in the United States, you do not advise on or manage the assets of others, and you do not trade for them.',
    ],
    [
      `3. Responsibility of ${APP_NAME} and of users`,
      `${APP_NAME} refers you to the partner and the broker, and helps you to reach them. It does not hold your stocks.`,
      `You allow ${APP_NAME} to hand on to both what it has learnt when it checked your identity.`,
    ],
    [
      '4. What is not allowed',
      '<ul><li>to trade with the money or in the name of others</li><li>to use the account for money from a crime</li><li>to mislead the market, or to trade on what only insiders know</li><li>to copy prices and hand them on</li><li>to disturb the platform, or to get round its limits</li></ul>',
    ],
    ['5. Limitation of liability', `For what ${APP_NAME} answers, and up to which amount.`],
    [
      '6. Taxes',
      'You declare and pay your own taxes, in India and in the United States. The broker may withhold tax on dividends.',
    ],
    [
      '7. Disclaimer',
      'Nothing on the platform is advice, or an invitation to buy or sell.',
      '<strong>Investments in securities are subject to market risks. You can lose what you invest.</strong>',
    ],
    [
      '8. Termination',
      `You can close your account in the app, or by writing to ${missing('support address')}.`,
    ],
    ['9. Indemnity', 'What you make good when others claim damages because of what you did.'],
    ['10. Governing law and jurisdiction', 'The laws of India apply.'],
    ['11. Further assurances', 'Both sides sign what else is needed to carry out these terms.'],
    ['12. Severability', 'When one of these terms does not hold, the others still do.'],
    [
      '13. Assignment, entire agreement and waiver',
      'Who may hand on rights, what else counts, and that a right not used is not given up.',
    ],
    ['14. Miscellaneous'],
    ['Continuity', 'What happens when the partner ends its service.'],
    [
      'Approved securities',
      'Only securities on the list of the partner can be bought. Others may be sold for you.',
    ],
    ['No advice', 'Neither the partner nor the broker advises you.'],
    ['Who may open an account', 'Citizens of India, for themselves.'],
    ['Account data', `${APP_NAME}, the partner and the broker share the data of your account.`],
    ['Remittance', 'Money goes to the United States through your bank, within the limits of Indian law.'],
    [
      'Custody',
      `The broker keeps your stocks. How they are protected stands on the site of ${missing('investor protection body')}.`,
    ],
    ['Fees and questions', `See ${missing('pricing page')} and the questions and answers on US stocks.`],
  ]);
