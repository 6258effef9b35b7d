import { pinCheck } from '@/content/animations/pinCheck';
import { calculatedENV } from '@/core/config/settings';
import { entryAt } from '@/core/entries';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useSmsCode } from '@/core/platform/sms';
import { type Get, useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import { setOTP } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { space } from '@/design-system/theme/spacing';
import { createLocalState, updateLocalState } from '@/sdui/kit/componentState';
import { runAction } from '@/sdui/kit/runAction';

const textAt = (get: Get, path: string) => String(get(path) ?? '');

/** The node, and with `child` also its children, with attributes that follow the store. */
function useFilled(
  node: LayoutNode,
  read: (get: Get) => AnyRecord,
  child?: (get: Get, attributes: AnyRecord) => AnyRecord,
) {
  const itemData = useTracked((get) => {
    const next = withAttributes(node, read(get));
    const children =
      child && node.subComponents?.map((each) => withAttributes(each, child(get, each.attributes ?? {})));
    return children ? { ...next, subComponents: children } : next;
  });
  return { itemData };
}

/** A button that is off until all digits are there, and tells how far its request is. */
function submitButton(isComplete: boolean, progress: unknown) {
  return {
    disabled: !isComplete,
    icon: isComplete ? 'right_arrow_black' : 'right_arrow_grey',
    isHaveProgressBar: true,
    progressBarPercentage: progress,
    // it creeps while the request is under way, and is gone at once afterwards
    progressDuration: progress === 99 ? 2000 : 100,
  };
}

export const useAuthNumberInput: DataHook = (node) =>
  useFilled(node, (get) => ({ value: textAt(get, 'user.phoneNumber') }));

export const useAuthNumberVerify: DataHook = (node) =>
  useFilled(node, (get) =>
    submitButton(
      textAt(get, 'user.phoneNumber').length === 10,
      get('authReducer.authPhoneButtonLoadingProgress'),
    ),
  );

export const useAuthOTPNumber: DataHook = (node) =>
  useFilled(node, (get) => ({ text: textAt(get, 'phoneNumber.phoneNumber') }));

export const useAuthOTPInput: DataHook = (node) =>
  useFilled(node, (get) => ({ value: textAt(get, 'authReducer.otp') }));

export const useAuthOTPVerify: DataHook = (node) => {
  const press = node.attributes?.actions?.onClick;
  const { componentStateKey } = node.dataFetchDetails ?? {};
  useSmsCode((code) => {
    store.dispatch(setOTP(code));
    if (componentStateKey) updateLocalState(String(componentStateKey), code);
    if (press) void runAction(press.name, press);
  });
  return useFilled(node, (get) =>
    submitButton(textAt(get, 'authReducer.otp').length === 6, entryAt(get, 'buttonLoadingProgress')),
  );
};

export const useAuthOTPResendTimer: DataHook = (node) =>
  useFilled(node, (get) => ({ isHide: get('authReducer.isResendBtn') === true }));

export const useAuthOTPResendBtn: DataHook = (node) =>
  useFilled(node, (get) => ({ isHide: get('authReducer.isResendBtn') !== true }));

// The dots of a PIN and the animation that stands for them while the PIN is checked take the same place.

export const useAuthPinLottie: DataHook = (node) =>
  useFilled(
    node,
    () => ({ style: { height: space(12.5) } }),
    (get) => ({
      isHide: get('authReducer.isAuthPinLoading') !== true,
      source: pinCheck[get('settings.theme') === 'light' ? 'light' : 'dark'],
      width: space(35),
      height: space(12.5),
      autoPlay: true,
      speed: 2,
    }),
  );

export const useAuthPinInput: DataHook = (node) =>
  useFilled(
    node,
    (get) => ({ style: { marginTop: -space(10.75), opacity: get('authReducer.isAuthPinLoading') ? 0 : 1 } }),
    (get) => ({ numberOfActivePins: textAt(get, 'authReducer.authPin').length }),
  );

/** Says how often the user may still be wrong, once that is less than at the beginning. */
export const useAuthPinAttempts: DataHook = (node) =>
  useFilled(
    node,
    () => ({ style: { marginTop: space(2), height: space(4) } }),
    (get, { text, children }) => {
      const left = Number(get('phoneNumber.userPinRetriesRemaining')) || 3;
      return { isHide: left >= 3, text: `${left} ${text ?? children}` };
    },
  );

export const useAuthPinLogo: DataHook = (node) =>
  useFilled(node, (get) => {
    const variant = get('settings.theme') === 'light' ? '_black' : '';
    return { src: `${calculatedENV('ASSET_URL')}/assets/ovd_new_logo${variant}.png` };
  });

// The terms that a new number must agree to. Each box has its own entry; one without an entry is as its layout says.

const CONSENTS = 'tosCheckBoxList';

export const useTOSBottomSheet: DataHook = (node) =>
  useFilled(node, (get) => ({ isVisible: entryAt(get, 'showTOSBottomSheet') === true }));

export const useTOSCheckBox: DataHook = (node) => {
  const { tosType, isChecked } = node.attributes ?? {};
  const type = String(tosType);
  const { itemData } = useFilled(node, (get) => ({
    isSelected: entryAt(get, `${CONSENTS}.${type}`) ?? isChecked === true,
  }));
  const onClick = (isSelected: boolean) => createLocalState(CONSENTS, { [type]: isSelected });
  return { itemData: withAttributes(itemData, { onClick }) };
};

export const useTOSButton: DataHook = (node) =>
  useFilled(node, (get) => {
    const consents = entryAt(get, CONSENTS);
    return {
      ...submitButton(true, get('authReducer.authPhoneButtonLoadingProgress')),
      disabled: isRecord(consents) && Object.values(consents).includes(false),
    };
  });
