export { AddNominee, NomineeList } from './pages';
