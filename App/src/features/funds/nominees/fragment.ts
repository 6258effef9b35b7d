import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { editNomineeDetails } from './edit';
import {
  useGuardianCard,
  useListButtons,
  useListHeader,
  useNomineeCard,
  useRemoveControl,
  useRemoveSheet,
  useShareSheet,
} from './listHooks';
import { routes } from './routes';
import { submitNomineeDetails } from './submit';

export const nominees = fragment({
  routes,
  components: later(() => import('./widgets'), ['addNomineeForm', 'nomineePercentageForm']),
  actions: { editNomineeDetails, submitNomineeDetails },
  hooks: {
    mfNomineeBottomButtons: useListButtons,
    mfNomineeHeader: useListHeader,
    mfNomineePercentageBottomSheet: useShareSheet,
    mfNomineeRemoveBottomSheet: useRemoveSheet,
    nomineeCardContainer: useNomineeCard,
    nomineeDeleteContainer: useRemoveControl,
    nomineeGuardianCard_main: useGuardianCard,
  },
});
