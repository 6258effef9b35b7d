import { fragment } from '@/core/layout';
import { routes } from './routes';

export const gateway = fragment({ routes });
