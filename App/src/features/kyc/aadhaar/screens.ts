export { AadhaarPage } from './AadhaarPage';
export { TaskPage } from './TaskPage';
