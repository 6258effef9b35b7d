export { AssetClassTabs as tab } from './AssetClassTabs';
export {
  BioMetricCard as bioMetricCard,
  DarkModeCard as darkModeCard,
  EnableAlertsCard as enableAlertsCard,
} from './SettingCards';
