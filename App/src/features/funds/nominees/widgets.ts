export { NomineeForm as addNomineeForm } from './NomineeForm';
export { ShareForm as nomineePercentageForm } from './ShareForm';
