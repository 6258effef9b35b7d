import { useContext, useState } from 'react';
import type { AnyRecord } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { widget } from '@/design-system/frame/widget';
import { PillTabs } from '@/design-system/tabs/PillTabs';
import { ScreenContext } from '@/sdui/core/nodeContext';
import { helpOn } from './helpOn';
import { knownTabs } from './knownTabs';
import { TransactionSheets } from './TransactionSheets';
import { Wallet } from './Wallet';

interface Route {
  key: 'crypto' | 'usstock';
  title: string;
  asset: string;
}

export interface WalletTabsProps {
  routes: readonly Route[];
  /** Logged when the user chooses a wallet. */
  logServiceEvent?: AnyRecord;
}

const purses = { crypto: 'CRYPTO', usstock: 'USST' } as const;

/** The user's wallets, under a tab each. */
export const WalletTabs = widget<WalletTabsProps>(
  'WalletPage',
  { required: ['routes'] },
  ({ routes, logServiceEvent }) => {
    const { assetIndex } = useContext(ScreenContext).route;
    const tabs = knownTabs(routes, purses);
    const [index, setIndex] = useState(Number(assetIndex) in tabs ? Number(assetIndex) : 0);
    const open = tabs[index]?.key ?? 'crypto';
    return (
      <>
        <PillTabs
          tabs={tabs}
          index={index}
          onIndex={setIndex}
          onPress={(i) => logRecord(logServiceEvent, { selectedTab: i === 0 ? 'Crypto' : 'US Stocks' })}
          draw={({ key, asset }) => <Wallet purse={purses[key]} asset={asset} />}
        />
        <TransactionSheets onHelp={(label) => helpOn(purses[open], label)} />
      </>
    );
  },
);
