export {
  Backdrop as backdrop,
  LoaderBackdrop as loaderBackdrop,
  LoaderBackdrop as loaderBackrop,
} from './Backdrop';
export { CurationsHeader as curationsHeader } from './CurationsHeader';
export { CustomViewHOC } from './CustomViewHOC';
export { HeaderPill as headerPill } from './HeaderPill';
export { SectionContainer as sectionContainer } from './SectionContainer';
