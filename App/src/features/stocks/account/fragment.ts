import { LateFile } from '@/core/lateFile';
import { fragment } from '@/core/layout';
import { lateComponent } from '@/core/react/later';
import { AwaitedContent } from '@/features/shared/sheets/LayoutSheet';
import { routes } from './routes';

const declaration = new LateFile(() => import('./OneClickKyc'));

export const account = fragment({
  routes,
  sheets: {
    oneClickKyc: lateComponent(declaration, 'OneClickKyc', AwaitedContent),
  },
});
