export { AccountStatement as reportForm } from './AccountStatement';
export { PeriodForm as tdsCertificateForm } from './PeriodForm';
export { ReportTabs as reportTab } from './ReportTabs';
