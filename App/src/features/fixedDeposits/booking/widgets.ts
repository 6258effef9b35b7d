export { BuyForm as buyFDForm } from './BuyForm';
