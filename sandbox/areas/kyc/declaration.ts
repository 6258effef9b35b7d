/*
 * Asks whether the user holds a public office, and records that they have answered. A card writes
 * its own label into the component state under one key, which the cards, the extra note and the
 * Confirm button all read. Confirm calls `declareOffice` and sends along what should happen next.
 * The handler returns that as a callback for the app to run, so the same question can be asked
 * from different places and each decides where the user goes afterwards.
 */
import { box, button, fed, node, note, text } from '@/core/nodes';
import { initialState, page, set, when, withFooter } from '../../parts';
import { type Answer, type Area, type PageAnswer, signedIn } from '../../server/area';
import { identityOf } from '../../world/identity';

const OFFICE = 'declaration_office';

/** Which of the questions the app asks for: step 2 is the bank account. */
export interface IdentityStep {
  params?: {
    userStep?: number | string;
    /** The user has just shared the Aadhaar. */
    routedFromDigio?: boolean | string;
  };
}

/**
 * Each card compares the stored answer with its own label, so choosing "Yes" also unselects "No"
 * without either card knowing of the other.
 */
const answer = (words: string) =>
  fed(
    'math_expression_main',
    node('verificationCard', {
      title: words,
      radio: true,
      operation: 'equal',
      identifiers: { value: OFFICE, compareToValue: words },
      success: { isRadioSelected: true },
      failure: { isRadioSelected: false },
      actions: { onClick: set({ [OFFICE]: words }) },
    }),
  );

/** Banks and exchanges have to ask everybody this. `next` is what the app does then. */
const question = (next: Readonly<Record<string, string>>): PageAnswer =>
  withFooter(
    page(
      'One more question',
      text('Are you a politically exposed person?', { variant: 'header3', weight: 800, mt: 'xs', mb: 'xs' }),
      note('For example, a minister, a judge or a senior military officer, or their close family.', {
        mb: 'lg',
      }),
      box({ gap: 12 }, answer('No'), answer('Yes')),
      when(
        OFFICE,
        'Yes',
        note('You can continue. We may ask you about your source of income.', { mt: 'sm' }),
      ),
      initialState({ [OFFICE]: '' }),
    ),
    fed(
      'updateAttributes_main',
      button(
        'Confirm',
        {
          name: 'callAPI',
          params: {
            queries: [
              {
                name: 'declareOffice',
                type: 'mutation',
                variables: { ...next, identifiers: { office: OFFICE } },
              },
            ],
          },
        },
        { disabled: true },
      ),
      { condition: { identifiers: [OFFICE], success: { disabled: false }, failure: { disabled: true } } },
    ),
  );

/**
 * The flag may be a boolean or text, and `String` makes `true` and `'true'` equal. A missing flag
 * becomes `'undefined'` and so leads to `goBack`.
 */
export const declarationPage = ({ params = {} }: IdentityStep): PageAnswer =>
  question(
    String(params.routedFromDigio) === 'true'
      ? { action: 'popAndGoToPage', page: 'DIGIO_KYC_STATUS' }
      : { action: 'goBack' },
  );

const declare: Answer = (
  { params = {} }: { params?: { office?: string; action?: string; page?: string } },
  caller,
) => {
  // What counts for the steps is that the question was answered: "Yes" and "No" both set this.
  identityOf(signedIn(caller)).hasDeclared = true;
  // `question` gets a page only together with `popAndGoToPage`; for the other actions `page` is
  // undefined here.
  return { success: true, callback: { functionName: params.action, callbackParams: { page: params.page } } };
};

export const declaration: Area = {
  operations: { declareOffice: declare },
  pages: { PMLA_ADDITIONAL_DETAILS: question({ action: 'pmlaPop' }) },
};
