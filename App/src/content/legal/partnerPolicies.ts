import { contract, missing, table } from './paper';

/** The policies of the partner and of the broker for US stocks, to which the user has to agree. */
export const partnerPolicies = () =>
  contract("Our Partner's Policies", [
    [
      'Part 1: User agreement',
      'Between [owner of the partner], who licenses the service, and you, who use it. You accept it with your first use. A clearing agent in the United States settles the trades.',
    ],
    ['1. Licensed service', '1.1 What the service does.', '1.2 What it does not: it gives no advice.'],
    [
      '2. Fees and refund',
      '2.1 With a subscription.',
      '2.2 Without one.',
      `2.3 Refunds: ${missing('refund policy')}.`,
    ],
    ['3. Terms of use', '3.1 Who may use the service, and for what.'],
    ['4. Background checks', '4.1 The partner may check who you are, and ask for more papers.'],
    ['5. User account, confidentiality and security', '5.1 You keep your access to yourself.'],
    ['6. Licensee representations', '6.1 What you have told is true, and you say when it changes.'],
    ['7. Intellectual property and restrictions', '7.1 The service stays the property of its owner.'],
    ['8. Termination', '8.1 How each side can end the agreement, and what becomes of your stocks.'],
    ['9. Applicable laws and government restrictions', '9.1 Some countries and persons are excluded.'],
    ['10. Disclaimer', '10.1 The service is provided as it is.'],
    ['11. Limitation of liability', '11.1 FOR WHAT THE PARTNER ANSWERS, AND UP TO WHICH AMOUNT.'],
    ['12. Governing law, jurisdiction and arbitration', '12.1 Where and how disputes are settled.'],
    ['13. Force majeure', '13.1 Nobody answers for what nobody could prevent.'],
    ['14. General', '14.1 Entire agreement.', '14.2 Waiver.', '14.3 Assignment and modification.'],
    ['15. Contact information', missing("partner's mail address")],
    [`See also ${missing("partner's privacy policy")} and ${missing('refund policy')}`],
    [
      '16. Extended-hours trading disclosures',
      'Before and after the usual hours there are fewer orders, and prices move more.',
      missing("broker's disclosure on extended hours"),
    ],
    [
      'Part 2: Privacy policy',
      'PLEASE READ HOW YOUR DATA IS USED BEFORE YOU SHARE IT.',
      '<ul><li>Personal data: what tells who you are</li><li>Service: the platform of the partner</li><li>Usage data: what is recorded while you use it</li></ul>',
    ],
    [
      'Personal data that is collected',
      table(
        ['Identity', 'Name, date of birth, documents'],
        ['Contact', 'Address, email, phone'],
        ['Finances', 'Income, net worth, experience'],
        ['Account', 'Orders, holdings, payments'],
        ['Device', 'Model, system, network address'],
      ),
    ],
    [
      'Tracking technologies and cookies',
      table(
        ['Necessary', 'For one session', "The partner's", 'Sign-in and security'],
        ['Functional', 'Lasting', "The partner's", 'Your choices'],
        ['Measuring', 'Lasting', "Others'", 'How the service is used'],
      ),
    ],
    ['How data is used and shared', 'With whom, and for what.'],
    ['Communications', 'What you are sent, and how to stop it.'],
    ['Security', 'How data is protected.'],
    ['Retention, deletion and blocking', 'How long data is kept, and what you can ask for.'],
    ['International transfer', 'Your data is sent to the United States.'],
    [
      'Part 3: Disclaimer of the broker',
      'You allow the broker or the clearing firm to ask for a report on your credit.',
      'You certify that you are no US person for the purposes of tax withheld in the United States.',
    ],
  ]);
