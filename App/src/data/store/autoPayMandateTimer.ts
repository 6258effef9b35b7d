import type { AnyRecord } from '@/core/records';

/**
 * The countdown of the page that waits for a mandate. Each visit of it begins with all of this again: what the last
 * one has left would stop the countdown from starting.
 */
export const autoPayMandateTimer = {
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
