import type { Action } from '@/core/layout';
import { logService } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';

/** Changes the language of the help topics. */
export const handleLanguageChange: Action = ({ params }, language) => {
  const { component_name, event_name } = params.eventDetails ?? {};
  logService({ name: component_name, allProperties: { eventName: event_name, language } });
  setEntries({ supportTopicsLang: language });
};
