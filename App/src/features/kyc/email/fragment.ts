import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { handleGoogleEmailVerification, handleGoogleSignOut } from './googleEmail';
import { routes } from './routes';

export const email = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['emailOtpVerification']),
  },
  actions: {
    handleGoogleEmailVerification,
    handleGoogleSignOut,
  },
});
