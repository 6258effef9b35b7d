import { fragment } from '@/core/layout';
import { routes } from './routes';

export const stories = fragment({ routes });
