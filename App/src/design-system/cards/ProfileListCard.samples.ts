/*
 * Sample nodes for the settings row, from plain rows with a logo and an arrow to rows with a
 * control, lines of a list and a row with nested children. They differ mainly in who takes the
 * press: the row as a whole, or a switch or pill inside it. Some have no action at all and show
 * the row at rest.
 */
import { node, note } from '@/core/nodes';
import { coinLogo, named, press, type Samples } from '@/design-system/frame/samples';

/**
 * The bare handler, so that it can be given under another name. Passing press itself sets onClick
 * and makes the row pressable; onSwitchClick or onPillClick with this handler makes only the
 * control pressable.
 */
const pressed = press.onClick;

/**
 * Some combinations are deliberate to keep. The loading row names a right icon because the spinner
 * is drawn in its place and would be missing without it. The nominee row asks for the active strip
 * but is disabled, which gives the inactive one. The row with a radio button has onClick and no
 * onRadioSelect, so the row itself takes the radio role.
 */
export const samples: Samples = {
  title: 'Rows',
  about: 'Settings, steps of a check, and choices from a list.',
  nodes: [
    node('verificationCard', {
      title: 'Bank account',
      subTitle: 'HDFC Bank, ends in 9087',
      icon: 'bank_white',
      iconRight: 'right_triangle_arrow_white',
      actions: press,
    }),
    node('verificationCard', {
      title: 'Identity check',
      subTitle: 'Takes three minutes. Have your PAN card ready.',
      badgeLabel: 'Pending',
      badgeVariant: 'pending',
      borderLeftColor: 'active',
      icon: 'id_white',
      iconRight: 'right_triangle_arrow_white',
      actions: press,
    }),
    node('verificationCard', {
      title: 'Mobile number',
      icon: 'profile_white',
      borderLeftColor: 'completed',
    }),
    node('verificationCard', {
      title: 'Nominee',
      subTitle: 'After the identity check',
      icon: 'people_white',
      borderLeftColor: 'active',
      iconRight: 'right_triangle_arrow_white',
      isDisabled: true,
      actions: press,
    }),
    node('verificationCard', {
      title: 'Loading',
      iconRight: 'right_triangle_arrow_white',
      isLoading: true,
      actions: press,
    }),
    named(
      'With a control',
      node('verificationCard', {
        title: 'Fingerprint',
        subTitle: 'Unlock the app without your PIN',
        icon: 'fingerprint_white',
        isHaveSwitch: true,
        isSwitchActive: true,
        actions: { onSwitchClick: pressed },
      }),
      node('verificationCard', {
        title: 'Dark theme',
        isHaveSwitch: true,
        actions: { onSwitchClick: pressed },
      }),
      node('verificationCard', {
        title: 'asha@upi',
        subTitle: 'Upi',
        coinIcon: coinLogo('bitcoin'),
        radio: true,
        isRadioSelected: true,
        radioValue: 1,
        actions: press,
      }),
      node('verificationCard', {
        title: 'asha.k@bank',
        subTitle: 'Upi',
        coinIcon: coinLogo('ethereum'),
        pill: true,
        pillLabel: 'Verify',
        actions: { onPillClick: pressed },
      }),
    ),
    named(
      'In a list',
      node('verificationCard', {
        title: 'How do I add money?',
        isBorderBottom: true,
        isHorizontalPadding: false,
        backgroundColor: 'transparent',
        iconRight: 'right_triangle_arrow_white',
        iconRightSize: 'xxxxs',
        actions: press,
      }),
      node('verificationCard', {
        title: '',
        placeholder: 'Select a state',
        isBorderBottom: true,
        isHorizontalPadding: false,
        backgroundColor: 'transparent',
        iconRight: 'right_triangle_arrow_white',
        iconRightSize: 'xxxxs',
        actions: press,
      }),
    ),
    node(
      'verificationCard',
      { title: 'Autopay', subTitle: 'HDFC Bank', isNestedChildren: true, icon: 'calendar_star' },
      note('₹5,000 on the 5th of every month'),
    ),
  ],
};
