export { FlashlistContainer as flatlistContainer } from './FlashlistContainer';
