import type { ActionDescriptor } from '@/core/layout';
import type { FinalPage, UseCase } from './check';
import { handleInitSecureActionSuccess } from './nextStep';

interface Begun {
  secureActionResponse?: unknown;
  finalPageParams?: FinalPage;
  useCase?: UseCase;
}

/** Leads through a check that the backend has begun by itself, in answer to something else. */
export function initSecureActionWrapper(descriptor: ActionDescriptor) {
  const request = (descriptor.params ?? descriptor) as Begun;
  const { secureActionResponse, finalPageParams: final = {}, useCase = 'WITHDRAWAL' } = request;
  return handleInitSecureActionSuccess(secureActionResponse, { final, useCase });
}
