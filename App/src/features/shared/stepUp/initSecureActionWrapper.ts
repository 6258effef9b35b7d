import type { Action } from '@/core/layout';
import { beginCheck, type FinalPage, type UseCase } from './check';
import { handleInitSecureActionSuccess } from './nextStep';

interface Begun {
  secureActionResponse?: unknown;
  finalPageParams?: FinalPage;
  useCase?: UseCase;
}

/** Opens the pages of a check that the backend has started itself, in its answer to another request. */
export const initSecureActionWrapper: Action<Begun, Begun> = ({ params, ...own }) => {
  const { secureActionResponse, finalPageParams: final = {}, useCase = 'WITHDRAWAL' } = { ...own, ...params };
  return handleInitSecureActionSuccess(secureActionResponse, beginCheck(useCase, final));
};
