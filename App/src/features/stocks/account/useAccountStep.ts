import { useState } from 'react';
import { useUnchanged } from '@/core/react/useUnchanged';
import { isRecord } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { Refused } from '@/data/graphql/outcomes';
import { mergeField } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { askBroker } from '@/features/shared/user/usStockAccount';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { log } from './log';
import type { Answers, Step } from './step';

type Flaws = Readonly<Record<string, string>>;

/** The service's error messages about single answers, by field. */
function flawsIn(error: unknown): Flaws {
  const data: unknown = error instanceof Refused ? error.answer.data : undefined;
  const errors = isRecord(data) && Array.isArray(data.errors) ? data.errors : [];
  return Object.assign({}, ...errors.filter(isRecord));
}

/**
 * The state of one page of the form: answers, flaws and saving. Answers only count when they are saved; then `next`
 * opens the next page.
 */
export function useAccountStep({ title: page, id, rules, write }: Step, next: () => void) {
  const saved = useStore(({ usStockKyc }) => usStockKyc.kycData);
  const [typed, setTyped] = useState<Answers>({});
  /** The number of questions that the user has reached. Later ones do not count as missing yet. */
  const [reached, setReached] = useState(0);
  const [refused, setRefused] = useState<Flaws>({});
  // what was typed and not saved has never reached the broker
  const answers = saved.isEditable ? { ...saved, ...typed } : saved;
  const isFlawed = rules.map(({ isFine }) => !isFine(answers));
  const flawed = rules.filter(({ field }, i) => isFlawed[i] && (i < reached || answers[field]));

  const isUnchanged = useUnchanged(typed);

  async function save() {
    log('KYC Proceed Clicked', { page });
    const screen = thisScreen();
    if (Object.keys(typed).length) {
      try {
        await askBroker('POST', 'save_user_identity_data', { detailIdentifier: id, ...write(answers) });
      } catch (error) {
        if (isOver(error)) throw error;
        const flaws = flawsIn(error);
        const elsewhere = Object.keys(flaws).find((field) => !rules.some((rule) => rule.field === field));
        const words = (elsewhere && flaws[elsewhere]) || (error as Error).message;
        setRefused(flaws);
        tellEnd('error', words);
        log('KYC Failed', { page, error: words });
        throw error;
      }
      mergeField('usStockKyc', 'kycData', typed);
      // what the user has typed during the request is not saved yet
      if (!isUnchanged()) return;
      setTyped({});
    }
    if (screen.isInFront()) next();
  }

  return {
    answers,
    isEditable: saved.isEditable,
    /** The error messages to show, by field. */
    flaws: { ...Object.fromEntries(flawed.map(({ field, flaw }) => [field, flaw])), ...refused } as Flaws,
    isComplete: !isFlawed.includes(true),
    /** Takes an answer, and with it those to other questions that depend on it. */
    enter(changed: Answers) {
      const [first] = Object.keys(changed);
      setTyped((held) => ({ ...held, ...changed }));
      setReached((held) => Math.max(held, 1 + rules.findIndex(({ field }) => field === first)));
      setRefused((held) => Object.fromEntries(Object.entries(held).filter(([field]) => !(field in changed))));
    },
    save,
  };
}

export type StepForm = ReturnType<typeof useAccountStep>;
