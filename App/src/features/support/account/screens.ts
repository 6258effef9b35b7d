export { About } from './About';
export { Profile } from './Profile';
export { Settings } from './Settings';
