// all tabs of a page about the asset classes, not a single one
export { AssetClassTabs as tab } from './AssetClassTabs';
export {
  BioMetricCard as bioMetricCard,
  DarkModeCard as darkModeCard,
  EnableAlertsCard as enableAlertsCard,
} from './SettingCards';
