export { CustomDateTimePicker as customDateTimePicker } from './CustomDateTimePicker';
export { DynamicTabContainer as tabDynamicComponent } from './DynamicTabContainer';
export { InputBoxWithControls as inputBoxWithControls } from './InputBoxWithControls';
export {
  DynamicTabBody as dynamicTabBody,
  DynamicTabHeader as dynamicTabHeader,
} from './pillTabs';
export { TabViewHeader as tabViewHeader } from './TabViewHeader';
