export { ApplicantForm as additionalDetailsFDForm } from './ApplicantForm';
export { NomineeForm as nomineeDetailsForm } from './NomineeForm';
