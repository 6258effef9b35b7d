/*
 * Provides what the user sees when they cannot simply go on: a sheet that asks for consent to
 * changed terms, and a page that explains a problem. The sheet is the same for everyone and is
 * built once, when the module loads. The page is built for each request from the identity of the
 * signed-in user, and leads on to support or home.
 */
import type { TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { open, page, pictureAt, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { identityOf } from '../../world/identity';

/**
 * Feeds both the tick boxes and the submit button, so a new entry appears in both. The `id` ties
 * them together: as text it is the `consentDataId` of a box, as a number it marks the entry in the
 * button's `consentData`, which starts unticked.
 */
const TERMS = [
  { id: 1, label: 'I have read the terms of service', tosData: { consent_entity_id: 1, version: '4' } },
  {
    id: 2,
    label: 'Lumeth can hold my investments in custody for me',
    tosData: { consent_entity_id: 2, version: '2' },
  },
];

/** The user has to tick all of them. */
export const termsSheet: readonly TypedNode[] = [
  text('Our terms have changed', { variant: 'header3', weight: 800, textAlign: 'center' }),
  note('To continue, please accept the terms on which Lumeth holds your investments.', {
    textAlign: 'center',
    mt: 'xs',
    mb: 'lg',
  }),
  box(
    { gap: 16, mb: 'lg' },
    ...TERMS.map(({ id, label }) =>
      fed('tosCheckBox', node('checkBox', { label, labelVariant: 'body', consentDataId: String(id) })),
    ),
  ),
  fed(
    'tosSubmitButton',
    button(
      'I agree',
      { name: 'saveTosConsent' },
      { consentData: TERMS.map(({ id, tosData }) => ({ id, isChecked: false, tosData })) },
    ),
  ),
];

/**
 * A problem that the user cannot solve alone. The page works out itself what it is, because an address could claim
 * anything.
 */
export function errorPage(_: unknown, caller: Caller): PageAnswer {
  // The Aadhaar check sets this when the user returns with `isAnother`. A later return with
  // another result, except `cancelled`, clears it, and this page then falls back to the general
  // message.
  const { hasPanMismatch } = identityOf(signedIn(caller));
  const [title, words] = hasPanMismatch
    ? ['Your PAN does not match', 'Your Aadhaar and your PAN are in different names. We can help you.']
    : ['Something went wrong', 'Please try again, or ask us for help.'];
  return withFooter(
    page(
      '',
      box(
        { alignItems: 'center', pt: 'xxl' },
        node('image', {
          src: pictureAt(caller.origin, 'incorrect_details'),
          width: 160,
          height: 160,
          alt: '',
        }),
        text(title, { variant: 'header3', weight: 800, textAlign: 'center', mt: 'lg', mb: 'xs' }),
        note(words, { textAlign: 'center' }),
      ),
    ),
    box(
      { gap: 12 },
      button('Contact support', open('SUPPORT')),
      button('Close', open('HOME'), { variant: 'secondary' }),
    ),
  );
}
