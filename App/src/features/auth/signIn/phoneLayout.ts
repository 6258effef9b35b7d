/*
 * Builds the phone number page as a tree of nodes, including the bottom sheet with the terms. Both
 * buttons name the action 'tos' and carry two requests: one about consent, and `sendOtp` to follow
 * it. The first asks with GET whether terms are open, the second reports the agreement with POST;
 * `handleTOS` in `phoneNumber.ts` tells them apart by that method. It also fills `:id` with the
 * typed digits and swaps the first folder, so '/auth/api/v1/init/auth' becomes the configured
 * service address plus '/api/v1/init/auth'.
 */
import { keypadScreen } from '@/content/layouts/keypadScreen';
import { calculatedENV } from '@/core/config/settings';
import type { EventDetails, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';

/**
 * The address is read when `phoneLayout` runs, not when the module loads. Both arguments go into
 * the HTML as they are, so `page` must not contain a single quote, which would end the `href`.
 */
const link = (text: string, page: string) =>
  `<a href='${calculatedENV('HELP_CENTRE_ORIGIN')}/policies/${page}'>${text}</a>`;

/**
 * The two consents differ only in `tosType` and `label`; everything else is shared here. The label
 * holds HTML links, hence `hasLinks`, and a press on one of them opens 'GENERIC_WEBVIEW'.
 */
const consent = (tosType: string, label: string) =>
  fed(
    'tos_checkBox_main',
    node('checkBox', {
      tosType,
      label,
      isChecked: true,
      hasLinks: true,
      labelVariant: 'label1',
      labelColor: 'grey01_black04',
      labelLinkColor: 'blue01',
      actions: { onLinkClick: { name: 'goToPage', page: 'GENERIC_WEBVIEW' } },
    }),
  );

/**
 * Without a button text there are no properties: `event('Login Mobile Number', 'Input')` leaves
 * `event_properties` undefined, while a third argument 'Verify Number' gives `{ buttonText: {
 * value: 'Verify Number' } }`.
 */
const event = (component_name: string, event_name: string, buttonText?: string): EventDetails => ({
  component_name,
  event_name,
  event_properties: buttonText ? { buttonText: { value: buttonText } } : undefined,
});

/** The request that sends the OTP, once the user has agreed to the terms. */
const sendOtp = {
  api: { method: 'POST', url: '/auth/api/v1/init/auth', data: { entity_type: 'SMS' } },
  eventDetails: event('Login Verify Number', 'Clicked', 'Verify Number'),
};

/**
 * Shared by the two buttons that lead on to the OTP. `as const` keeps the literal types, which
 * would otherwise widen to `string`.
 */
const forward = { iconPosition: 'forward_leading', iconSize: 'xs' } as const;

/** The page that asks for the mobile number, and the terms that a new number must agree to. */
export const phoneLayout = (): readonly TypedNode[] => [
  node('loadPageEvent', {
    eventDetails: { event_name: 'Loaded Success', screen_name: 'Login Mobile Number Screen' },
  }),
  node(
    'viewHOC',
    keypadScreen,
    node(
      'backgroundGrid',
      {},
      box(
        { px: 'xsm', pt: 'sm' },
        fed('auth_pinLogo_main', node('image', { width: 40, height: 40, resizeMode: 'contain' })),
      ),
      box(
        { px: 'sm', pt: 'xs', pb: 'lg', gap: 8 },
        text('Enter your Mobile Number', { variant: 'header3', weight: 800 }),
        note('We will send an SMS with a verification code on this number'),
      ),
    ),
    box(
      { px: 'sm', pt: 'sm', flexDirection: 'row', gap: 8 },
      box(
        { radius: 'md', color: 'black01', borderColor: 'black02', px: 'sm', justifyContent: 'center' },
        text('+91', { variant: 'header4', weight: 700 }),
      ),
      box(
        { flex: 1 },
        fed(
          'auth_numberInput_main',
          node('inputText', { value: '', maxLength: 10, placeholder: '10-digit number' }),
        ),
      ),
    ),
    node(
      'numKeypad',
      {
        actions: {
          onChange: {
            name: 'updateInput',
            params: {
              length: 10,
              reduxAction: 'userPhoneNumber',
              reduxState: 'user.phoneNumber',
              isCanaryScreen: true,
              eventDetails: event('Login Mobile Number', 'Input'),
            },
          },
        },
      },
      box(
        { px: 'sm', pb: 'sm' },
        fed(
          'auth_numberVerify_main',
          button(
            'Verify Number',
            {
              name: 'tos',
              params: {
                api: { method: 'GET', url: '/auth/api/v1/pre-init/get-consent?id=:id' },
                params: sendOtp,
              },
            },
            forward,
          ),
        ),
      ),
    ),
  ),
  fed(
    'tos_bottomSheet_main',
    node(
      'bottomSheet',
      {
        actions: {
          onClose: {
            name: 'onComponentClick',
            params: { value: { showTOSBottomSheet: false, tosCheckBoxList: {} } },
          },
        },
      },
      box(
        { gap: 20 },
        text('Please agree to our Terms & Conditions', { variant: 'header3', weight: 800 }),
        consent(
          'lumeth',
          `I hereby understand and agree to the ${link('Terms of Use', 'lumeth-terms')}, ${link('Privacy Policy', 'lumeth-privacy')} and ${link('KYC-AML Policy', 'lumeth-kyc-aml')} of Lumeth Investments Private Limited.`,
        ),
        consent(
          'feldane',
          `By clicking 'I Agree', You hereby give your explicit acceptance to the updated ${link('Terms of Use', 'feldane-terms')}, ${link('Trading Policy', 'feldane-trading')}, ${link('Privacy Policy', 'feldane-privacy')} and ${link('KYC-AML Policy', 'feldane-kyc-aml')} of Feldane as hyperlink above. You also explicitly agree that your basic KYC and other data with Lumeth will be shared with Feldane for Crypto / VDA trading services.`,
        ),
        fed(
          'tos_button_main',
          button(
            'I Agree and Generate OTP',
            {
              name: 'tos',
              params: {
                api: { method: 'POST', url: '/auth/api/v1/pre-init/set-consent', data: { accept_tos: true } },
                params: sendOtp,
              },
            },
            forward,
          ),
        ),
      ),
    ),
  ),
];
