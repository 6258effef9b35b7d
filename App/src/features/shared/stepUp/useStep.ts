import { useEffect } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { useTicket } from '@/core/navigation/ticket';
import { logService } from '@/core/telemetry/log';
import type { Step } from './check';

/** The step that a page of a check is for. A page that nobody opened for a check closes again. */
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
