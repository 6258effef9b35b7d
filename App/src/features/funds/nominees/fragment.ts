import { fragment } from '@/core/layout';
import { routes } from './routes';

export const nominees = fragment({ routes });
