import type { JsonRecord } from '@/core/layout';

/** One bottom tab, as the unlock page brings it. */
export interface DashboardTabEntry {
  /** Which kind of screen it shows. */
  id: string;
  /** Its route. */
  name: string;
  displayName: string;
  /** The animation of its button, unless `isIcon` says that it has a picture. */
  lottie?: string;
  isIcon?: boolean;
  iconSrc?: string;
  headerShown?: boolean;
  headerTransparent?: boolean;
  props?: JsonRecord;
}

export const dashboard = { dashboardConfig: [] as readonly DashboardTabEntry[] };
