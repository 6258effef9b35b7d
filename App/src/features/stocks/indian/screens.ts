export { SharesHome } from './SharesHome';
