import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { type AnyRecord, isRecord, readPath, recordsIn } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { TRADE_ALL_LAYOUT } from '@/data/catalogue/pages';
import { useAsk } from '@/data/graphql/useAsk';
import { setReportMaintenanceMode } from '@/data/maintenance/maintenance';
import { useStore } from '@/data/store/useStore';
import { Pills } from '@/design-system/basics/Pills';
import { ProfileListCard } from '@/design-system/cards/ProfileListCard';
import { widget } from '@/design-system/frame/widget';
import { LongList } from '@/design-system/screens/LongList';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { space } from '@/design-system/theme/spacing';
import { renderNode } from '@/sdui/core/renderNode';
import { runAction } from '@/sdui/kit/runAction';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { type ReportYear, YearSheet } from './YearSheet';

interface Report {
  title?: string;
  subTitle?: string;
  isCardEnabled?: boolean;
  /** A press opens a sheet for the year of the report. Otherwise it opens a page. */
  showYearFilter?: boolean;
  yearList?: readonly ReportYear[];
  navigate?: { page?: string; params?: object };
}
/** The reports of one asset class. */
interface Tab {
  tabName?: string;
  tabItems?: readonly Report[];
}

function useReports() {
  const params = useStore(({ authReducer: { authState } }) => ({
    isUSStockEnabled: authState.isUSStockEnabled,
    isMutualFundsEnabled: authState.isMutualFundsEnabled,
  }));
  const page = { pageName: '', params };
  return useAsk(TRADE_ALL_LAYOUT, page, { tenant: 'MUTUAL_FUNDS', isCached: true });
}

/** All reports that the user can have, under a tab for each asset class. */
export const ReportTabs = widget('ReportTab', {}, (): ReactNode => {
  const { value, hasFailed, retry } = useReports();
  const [index, setIndex] = useState(0);
  const [chosen, choose] = useState<Report>();
  if (value === undefined)
    return hasFailed ? renderNode(tryAgain(retry), 'failed') : <Skeleton type="market" />;

  const tabs = recordsIn<Tab>(readPath(value, 'tabData'));
  const log = (event: string, tabName: string | undefined, properties: AnyRecord) => {
    const record = readPath(value, `logServiceEvent.${event}`);
    const tenant = getAssetClassEventLogTenant(tabName);
    if (isRecord(record)) logRecord({ ...record, tenant }, properties);
  };
  const openTab = (tab: Tab, next: number) => {
    // the second tab is the one for mutual funds, whose backend may be under maintenance
    if (next === 1) setReportMaintenanceMode(tab);
    log('handleActiveTab', tab.tabName, { page: 'REPORTS', tab: tab.tabName });
    setIndex(next);
  };
  const logReport = (event: string, report: Report | undefined) => {
    const assetClass = tabs[index]?.tabName;
    log(event, assetClass, { assetClass, type: report?.title });
  };
  const openReport = (report: Report) => {
    logReport('onClick', report);
    if (report.showYearFilter) return choose(report);
    return runAction('goToPage', report.navigate);
  };

  const draw = (tab: Tab | undefined): ReactNode => (
    <LongList
      items={(tab?.tabItems ?? []).filter(({ isCardEnabled }) => isCardEnabled)}
      keyOf={({ title }, i) => `${title} ${i}`}
      draw={(report) => (
        <ProfileListCard
          title={report.title}
          subTitle={report.subTitle}
          subTitleColor="grey01_black04"
          iconRight="right_triangle_arrow_white"
          isBorderBottom
          isHorizontalPadding={false}
          backgroundColor="transparent"
          onClick={() => openReport(report)}
        />
      )}
    />
  );
  return (
    <>
      {tabs.length > 1 ? (
        <TabContainer
          noTopMargin
          navigationState={{ index, routes: tabs.map((tab) => ({ key: tab.tabName ?? '', tab })) }}
          renderTabBar={() => (
            <View style={{ flexDirection: 'row', gap: space(2), paddingBottom: space(2) }}>
              {tabs.map((tab, i) => (
                <View key={tab.tabName} style={{ flexGrow: 1 }}>
                  <Pills
                    label={tab.tabName}
                    variant="secondary"
                    isFluid
                    isActive={i === index}
                    onClick={() => openTab(tab, i)}
                  />
                </View>
              ))}
            </View>
          )}
          renderScene={({ route }) => draw(route.tab)}
          handleChangeIndex={setIndex}
        />
      ) : (
        draw(tabs[0])
      )}
      <YearSheet
        title={chosen?.title}
        years={chosen?.yearList}
        isOpen={chosen !== undefined}
        onDownload={() => logReport('handleReportDownload', chosen)}
        onClose={() => choose(undefined)}
      />
    </>
  );
});
