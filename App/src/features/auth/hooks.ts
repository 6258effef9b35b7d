import { useEffect, useEffectEvent } from 'react';
import { pinCheck } from '@/content/animations/pinCheck';
import { calculatedENV } from '@/core/config/settings';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useSmsCode } from '@/core/platform/sms';
import { type AnyRecord, isRecord } from '@/core/records';
import { mergeEntry, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import type { RootState } from '@/data/store/store';
import { type Select, useStore } from '@/data/store/useStore';
import { space } from '@/design-system/theme/spacing';
import { runAction } from '@/sdui/kit/runAction';

/** Gives the node attributes that are read from the store, and with `child` its children, too. */
function useFilled(
  node: LayoutNode,
  read: Select<AnyRecord>,
  child?: (state: RootState, child: LayoutNode) => AnyRecord,
) {
  const itemData = useStore((state, entry) => {
    const next = withAttributes(node, read(state, entry));
    const children = child && node.subComponents?.map((each) => withAttributes(each, child(state, each)));
    return children ? { ...next, subComponents: children } : next;
  });
  return { itemData };
}

/**
 * The attributes of a submit button: disabled until all digits are typed, with a bar for the progress of its request.
 */
function submitButton(isComplete: boolean, progress: unknown) {
  return {
    disabled: !isComplete,
    icon: isComplete ? 'right_arrow_black' : 'right_arrow_grey',
    isHaveProgressBar: true,
    progressBarPercentage: progress,
    // the bar moves slowly while the request is under way, and disappears at once afterwards
    progressDuration: progress === 99 ? 2000 : 100,
  };
}

export const useAuthNumberInput: DataHook = (node) =>
  useFilled(node, ({ user }) => ({ value: user.phoneNumber }));

export const useAuthNumberVerify: DataHook = (node) =>
  useFilled(node, ({ user, authReducer }) =>
    submitButton(user.phoneNumber.length === 10, authReducer.authPhoneButtonLoadingProgress),
  );

export const useAuthOTPNumber: DataHook = (node) =>
  useFilled(node, ({ phoneNumber }) => ({ text: phoneNumber.phoneNumber }));

const enterOtp = (otp: string) => put('authReducer', { otp });
export const useAuthOTPInput: DataHook = (node) =>
  useFilled(node, ({ authReducer }) => ({
    value: authReducer.otp,
    accessibilityLabel: 'OTP',
    isCode: true,
    onChange: enterOtp,
  }));

export const useAuthOTPVerify: DataHook = (node) => {
  const press = node.attributes?.actions?.onClick;
  const { componentStateKey = 'state_temp_otp_main' } = node.dataFetchDetails ?? {};
  useSmsCode((code) => {
    put('authReducer', { otp: code });
    setEntries({ [String(componentStateKey)]: code });
    if (press) void runAction(press.name, press);
  });
  return useFilled(node, ({ authReducer }, entry) =>
    submitButton(authReducer.otp.length === 6, entry('buttonLoadingProgress')),
  );
};

export const useAuthOTPResendTimer: DataHook = (node) =>
  useFilled(node, ({ authReducer }) => ({ isHide: authReducer.isResendBtn }));

export const useAuthOTPResendBtn: DataHook = (node) =>
  useFilled(node, ({ authReducer }) => ({ isHide: !authReducer.isResendBtn }));

// While a PIN is checked, an animation replaces its dots. Both lie in the same place, and only one of them is visible.

export const useAuthPinLottie: DataHook = (node) =>
  useFilled(
    node,
    () => ({ style: { height: space(12.5) } }),
    ({ authReducer, settings }) => ({
      isHide: !authReducer.isAuthPinLoading,
      source: pinCheck[settings.theme],
      width: space(35),
      height: space(12.5),
      autoPlay: true,
      speed: 2,
    }),
  );

export const useAuthPinInput: DataHook = (node) =>
  useFilled(
    node,
    ({ authReducer }) => ({
      style: { marginTop: -space(10.75), opacity: authReducer.isAuthPinLoading ? 0 : 1 },
    }),
    ({ authReducer }) => ({ numberOfActivePins: authReducer.authPin.length }),
  );

/** Shows how many tries are left for the PIN, once one has failed. The figure stands before one of the texts. */
export const useAuthPinAttempts: DataHook = (node) =>
  useFilled(
    node,
    () => ({ style: { marginTop: space(2), height: space(4) } }),
    ({ phoneNumber }, { componentIdentifier, attributes: { text, children } = {} }) => {
      const left = phoneNumber.userPinRetriesRemaining || 3;
      const isFigure = componentIdentifier === 'auth_pinAttempts_text';
      return { isHide: left >= 3, ...(isFigure && { text: `${left} ${text ?? children}` }) };
    },
  );

export const useAuthPinLogo: DataHook = (node) =>
  useFilled(node, ({ settings }) => {
    const variant = settings.theme === 'light' ? '_black' : '';
    return { src: `${calculatedENV('ASSET_URL')}/assets/ovd_new_logo${variant}.png` };
  });

// The terms that the owner of a new number must agree to. Each checkbox has its own entry in the store, which begins as
// its layout says.

const CONSENTS = 'tosCheckBoxList';

declare module '@/core/layout' {
  interface HookAttributes {
    tosType?: string;
    isChecked?: boolean;
  }
}

export const useTOSBottomSheet: DataHook = (node) =>
  useFilled(node, (_, entry) => ({ isVisible: entry('showTOSBottomSheet') === true }));

export const useTOSCheckBox: DataHook = (node) => {
  const { tosType, isChecked } = node.attributes ?? {};
  const type = String(tosType);
  const held = useStore((_, entry) => entry(`${CONSENTS}.${type}`));
  const isSelected = held ?? isChecked === true;
  const tick = (isTicked: unknown) => mergeEntry(CONSENTS, { [type]: isTicked });
  // the button reads the entries: without this one, it would be enabled although the box is empty
  const begin = useEffectEvent(() => tick(isSelected));
  useEffect(() => {
    if (held === undefined) begin();
  }, [held]);
  return { itemData: withAttributes(node, { isSelected, onClick: tick }) };
};

export const useTOSButton: DataHook = (node) =>
  useFilled(node, ({ authReducer }, entry) => {
    const consents = entry(CONSENTS);
    return {
      ...submitButton(true, authReducer.authPhoneButtonLoadingProgress),
      disabled: isRecord(consents) && Object.values(consents).includes(false),
    };
  });
