export { CustomDateTimePicker as customDateTimePicker } from './CustomDateTimePicker';
export { DynamicBankHandler as dynamicBankHandler } from './DynamicBankHandler';
export { DynamicTabContainer as tabDynamicComponent } from './DynamicTabContainer';
export { InputBoxWithControls as inputBoxWithControls } from './InputBoxWithControls';
export {
  DynamicTabBody as dynamicTabBody,
  DynamicTabHeader as dynamicTabHeader,
} from './pillTabs';
export { SearchNavigationHeader as searchNavigationHeader } from './SearchNavigationHeader';
export { TabViewHeader as tabViewHeader } from './TabViewHeader';
export { ToggleIcon as toggleIcon } from './ToggleIcon';
