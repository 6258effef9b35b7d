import type { EventDetails, TypedNode } from '@/core/layout';
import { backArrow, box, fed, node, note, text } from '@/core/nodes';
import { keypadScreen } from './keypadScreen';

export interface PinLayout {
  heading: string;
  text: string;
  /** Logged each time that the user comes to the page. */
  opened?: EventDetails;
  /** There is a page to go back to. */
  hasBack?: boolean;
  /** The event of the link to the help pages. Without one there is no link. */
  help?: EventDetails;
  /** The event of the link to a new PIN. Without one there is no such link. */
  forgot?: EventDetails;
}

const centred = { alignItems: 'center' } as const;

const helpLink = (eventDetails: EventDetails) =>
  text('Help', {
    variant: 'body',
    weight: 800,
    color: 'blue01',
    addHitSlop: true,
    actions: { onClick: { name: 'goToPage', page: 'SUPPORT', params: { eventDetails } } },
  });

const forgotPill = (eventDetails: EventDetails) =>
  node('pills', {
    label: 'Forgot PIN?',
    variant: 'quaternary',
    borderRadius: 'xxl',
    actions: { onClick: { name: 'forgotPin', params: { eventDetails } } },
  });

/** A page that asks for a PIN. The keypad writes into the sign-in state, where `usePinEntry` takes the PIN from. */
export const pinLayout = ({
  heading,
  text: words,
  opened,
  hasBack,
  help,
  forgot,
}: PinLayout): readonly TypedNode[] => [
  node('loadPageEvent', { eventDetails: opened }),
  node(
    'viewHOC',
    keypadScreen,
    node(
      'backgroundGrid',
      {},
      box(
        { flexDirection: 'row', px: 'sm', pt: 'sm', minHeight: 40 },
        ...(hasBack ? [backArrow] : []),
        box({ flex: 1, alignItems: 'flex-end' }, ...(help ? [helpLink(help)] : [])),
      ),
      box(
        { ...centred, pt: 'lg', pb: 'xs', gap: 20 },
        fed('auth_pinLogo_main', node('image', { width: 75, height: 75, resizeMode: 'contain' })),
        text(heading, { variant: 'header3', weight: 800 }),
      ),
    ),
    box(
      { ...centred, px: 'xl' },
      note(words, { variant: 'title3', color: 'grey01_black04', textAlign: 'center' }),
    ),
    box(
      { ...centred, flexGrow: 1, minHeight: 90, justifyContent: 'center' },
      fed('auth_pinLottie_main', node('view', {}, node('lottie', { loop: true }))),
      fed(
        'auth_pinInput_main',
        node('view', {}, node('pinInput', { numberOfPins: 4, numberOfActivePins: 0 })),
      ),
      fed(
        'auth_pinAttempts_main',
        node(
          'view',
          {},
          {
            ...note('Attempts Remaining', { variant: 'label2', weight: 800 }),
            componentIdentifier: 'auth_pinAttempts_text',
          },
        ),
      ),
    ),
    box({ ...centred, pb: 'lg' }, ...(forgot ? [forgotPill(forgot)] : [])),
    node('numKeypad', {
      actions: {
        onChange: {
          name: 'updateInput',
          params: { length: 4, reduxAction: 'authPin', reduxState: 'authReducer.authPin' },
        },
      },
    }),
  ),
];
