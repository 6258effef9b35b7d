import type { Action } from '@/core/layout';
import { beginCheck, type FinalPage, type UseCase } from './check';
import { handleInitSecureActionSuccess } from './nextStep';

interface Begun {
  secureActionResponse?: unknown;
  finalPageParams?: FinalPage;
  useCase?: UseCase;
}

/** Leads through a check that the backend has begun by itself, in answer to something else. */
export const initSecureActionWrapper: Action<Begun, Begun> = ({ params, ...own }) => {
  const { secureActionResponse, finalPageParams: final = {}, useCase = 'WITHDRAWAL' } = { ...own, ...params };
  return handleInitSecureActionSuccess(secureActionResponse, beginCheck(useCase, final));
};
