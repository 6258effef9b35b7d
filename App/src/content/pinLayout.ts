import type { EventDetails, Page } from '@/core/layout';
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
  /** The same for the way to a new PIN. */
  forgot?: EventDetails;
}

const centred = { radius: 'zero', alignItems: 'center' } as const;
const pale = { variant: 'label2', color: 'grey01_black04' };

/** A page that asks for a PIN. The keypad writes into the sign-in state, where `usePinEntry` takes the PIN from. */
export const pinLayout = ({ heading, text, opened, hasBack, help, forgot }: PinLayout): readonly Page[] => [
  { type: 'loadPageEvent', eventDetails: opened },
  {
    type: 'viewHOC',
    attributes: keypadScreen,
    subComponents: [
      {
        type: 'backgroundGrid',
        subComponents: [
          {
            type: 'cardContainer',
            attributes: {
              radius: 'zero',
              flexDirection: 'row',
              pl: 'xsm',
              pr: 'sm',
              pt: 'sm',
              minHeight: 40,
            },
            subComponents: [
              {
                type: 'icon',
                attributes: {
                  isHide: !hasBack,
                  name: 'left_arrow_white',
                  accessibilityLabel: 'Back',
                  isPadding: true,
                  actions: { onClick: { name: 'goBack' } },
                },
              },
              {
                type: 'cardContainer',
                attributes: { radius: 'zero', flex: 1, alignItems: 'flex-end' },
                subComponents: help && [
                  {
                    type: 'text',
                    attributes: {
                      text: 'Help',
                      variant: 'body',
                      weight: 800,
                      color: 'blue01',
                      addHitSlop: true,
                      actions: {
                        onClick: { name: 'goToPage', page: 'SUPPORT', params: { eventDetails: help } },
                      },
                    },
                  },
                ],
              },
            ],
          },
          {
            type: 'cardContainer',
            attributes: { ...centred, pt: 'lg', pb: 'xs', gap: 20 },
            subComponents: [
              {
                type: 'image',
                hookType: 'DYNAMIC',
                hookIdentifier: 'auth_pinLogo_main',
                attributes: { width: 75, height: 75, resizeMode: 'contain' },
              },
              { type: 'text', attributes: { text: heading, variant: 'header3', weight: 800 } },
            ],
          },
        ],
      },
      {
        type: 'cardContainer',
        attributes: { ...centred, px: 'xl' },
        subComponents: [
          {
            type: 'text',
            attributes: { text, variant: 'title3', color: 'grey01_black04', textAlign: 'center' },
          },
        ],
      },
      {
        type: 'cardContainer',
        attributes: { ...centred, flexGrow: 1, minHeight: 90, justifyContent: 'center' },
        subComponents: [
          {
            type: 'view',
            hookType: 'DYNAMIC',
            hookIdentifier: 'auth_pinLottie_main',
            subComponents: [{ type: 'lottie', attributes: { loop: true } }],
          },
          {
            type: 'view',
            hookType: 'DYNAMIC',
            hookIdentifier: 'auth_pinInput_main',
            subComponents: [{ type: 'pinInput', attributes: { numberOfPins: 4, numberOfActivePins: 0 } }],
          },
          {
            type: 'view',
            hookType: 'DYNAMIC',
            hookIdentifier: 'auth_pinAttempts_main',
            subComponents: [
              { type: 'text', attributes: { ...pale, text: 'Attempts Remaining', weight: 800 } },
            ],
          },
        ],
      },
      {
        type: 'cardContainer',
        attributes: { ...centred, pb: 'lg' },
        subComponents: forgot && [
          {
            type: 'pills',
            attributes: {
              label: 'Forgot PIN?',
              variant: 'quaternary',
              borderRadius: 'xxl',
              actions: { onClick: { name: 'forgotPin', params: { eventDetails: forgot } } },
            },
          },
        ],
      },
      {
        type: 'numKeypad',
        attributes: {
          actions: {
            onChange: {
              name: 'updateInput',
              params: { length: 4, reduxAction: 'authPin', reduxState: 'authReducer.authPin' },
            },
          },
        },
      },
    ],
  },
];
