import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { Collapse } from '@/design-system/cards/Collapse';
import { InfoBox } from '@/design-system/cards/InfoBox';
import { LoadPageEvent } from '@/sdui/widgets/StateWidgets';
import { PageGrid } from './PageGrid';
import { PriceChart } from './PriceChart';
import { PriceHeader } from './PriceHeader';

const everywhere = (value = '') => ({ type: 'all', value });
const opened: EventDetails = {
  screen_name: 'Asset Page',
  event_name: 'Loaded Successfully',
  event_properties: {
    tradingActivity: everywhere('disabled'),
    symbol: everywhere(),
    assetPrice: everywhere(),
    priceMovementValue: everywhere(),
    coinCategoryTitle: everywhere(),
    totalViewsValue: everywhere(),
    coinCategoryValue: everywhere(),
    assetClass: everywhere(),
    logoUrl: everywhere(),
  },
};

/** The card has the same colour in both themes, so its text and icon must not change with the theme either. */
const Warning = ({ words }: { words: string }) => (
  <InfoBox
    variant="secondary"
    text={words}
    cardColor="pending"
    subTitleProps={{ variant: 'label1', color: 'black01' }}
    iconName="circled_info_black"
    iconSize="sm"
    iconProps={{ sameForLight: true }}
  />
);

interface PriceOverviewProps {
  symbol: string;
  name: string;
  /** The backend's current warning about trading this coin. */
  warning?: string;
}

/** The top of a coin's page: its price and chart. It is shown before the backend's page has arrived. */
export const PriceOverview = ({ symbol, name, warning }: PriceOverviewProps) => (
  <View style={{ paddingTop: 16 }}>
    <PageGrid />
    <Collapse isOpen={warning !== undefined} duration={200} style={{ paddingBottom: 16 }}>
      {warning && <Warning words={warning} />}
    </Collapse>
    {!warning && <LoadPageEvent eventDetails={opened} />}
    <PriceHeader symbol={symbol} name={name} />
    <View style={{ height: 16 }} />
    <PriceChart symbol={symbol} />
  </View>
);
