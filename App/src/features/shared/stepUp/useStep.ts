import { useEffect } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { useTicket } from '@/core/navigation/ticket';
import { logService } from '@/core/telemetry/log';
import type { Step } from './check';

/** The step of a check that the page is for. A page that was opened without a check closes again. */
export function useStep(page: string): Step | undefined {
  const step = useTicket('stepUp');
  const flow = step?.check.flow ?? 'stepUp';
  useFlow(flow);
  useEffect(() => {
    if (!step) return leaveFlow(flow);
    const { useCase, final } = step.check;
    logService({
      name: `Secure Action ${page} Screen Shown`,
      tenant: final.asset,
      allProperties: { flow: useCase },
    });
  }, [step, flow, page]);
  return step;
}
