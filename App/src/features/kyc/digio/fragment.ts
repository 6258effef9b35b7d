import { fragment } from '@/core/layout';
import { routes } from './routes';

export const digio = fragment({ routes });
