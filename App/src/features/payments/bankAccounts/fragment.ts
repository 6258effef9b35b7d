import { fragment } from '@/core/layout';
import { routes } from './routes';

export const bankAccounts = fragment({ routes });
