export { Story } from './Story';
export { YtPlayer } from './YtPlayer';
