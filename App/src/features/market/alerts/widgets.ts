export { CreatePriceAlertsForm as createPriceAlertsForm } from './CreatePriceAlertsForm';
