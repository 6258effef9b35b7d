import { record } from './recorded';

type Attributes = Readonly<Record<string, unknown>>;

export const monitoringAgent = {
  start: (appToken: string, options: Readonly<Record<string, boolean>>) =>
    record('monitoring', 'start', appToken, options),
  recordError: (error: Error) => record('monitoring', 'recordError', error),
  breadcrumb: (name: string, attributes: Attributes) => record('monitoring', 'breadcrumb', name, attributes),
  customEvent: (type: string, name: string, attributes: Attributes) =>
    record('monitoring', 'customEvent', type, name, attributes),
  /** The route that is shown now; never its parameters, which may be personal. */
  screen: (route: string) => record('monitoring', 'screen', route),
};
