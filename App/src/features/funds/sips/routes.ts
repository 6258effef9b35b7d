import type { AppRoute } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly AppRoute[] = [{ name: 'MF_MANAGE_SIP', title: 'Your SIPs', getComponent: screen('ManageSips') }];
