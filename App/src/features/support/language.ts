import type { ActionDescriptor } from '@/core/layout';
import { logService } from '@/core/telemetry/log';
import { updateLocalState } from '@/sdui/kit/componentState';

/** Changes the language of the help topics. */
export function handleLanguageChange({ params }: ActionDescriptor, language?: unknown) {
  const { component_name, event_name } = params?.eventDetails ?? {};
  logService({ name: component_name, allProperties: { eventName: event_name, language } });
  updateLocalState('supportTopicsLang', language);
}
