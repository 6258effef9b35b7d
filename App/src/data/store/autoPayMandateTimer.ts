import type { AnyRecord } from '@/core/records';
import { slice } from './slice';

const initialState = {
  /** The last command to the countdown of the page; `value` is where "startTimeout" begins. */
  action: { actionName: '', value: 0 } as {
    actionName: '' | 'startTimeout' | 'clearTimeout' | 'pauseTimer' | 'resumeTimer' | 'onTimeOut';
    value?: number;
  },
  /** Seconds left, in spite of its name; null at the end. */
  timeEllapsed: 0 as number | null,
  mandateId: null as number | null,
  /** Where each outcome of the authorisation leads. */
  feedbackData: [] as readonly AnyRecord[],
  linkReadyUrls: { authorise_url: '', callback_url: '' },
};

const { reducer, on, set } = slice('AutoPayMandateTimer', initialState);

export { reducer as autoPayMandateTimer };

/** For each visit of the page: what the last one left would stop the countdown from starting. */
export const resetMandateTimer = on('resetMandateTimer', () => initialState);
export const setCurrentAction = set('setCurrentAction', 'action');
export const setFeedbackData = set('setFeedbackData', 'feedbackData');
export const setLinkReadyUrls = set('setLinkReadyUrls', 'linkReadyUrls');
export const setMandateId = set('setMandateId', 'mandateId');
export const setTimeEllapsed = set('setTimeEllapsed', 'timeEllapsed');
