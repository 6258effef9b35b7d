import { useEffect, useState } from 'react';
import { logRecord } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { PillTabs } from '@/design-system/tabs/PillTabs';
import { AccountView } from './AccountView';
import { FundAccount } from './FundAccount';
import { OwnAccount, type OwnAccountProps } from './OwnAccount';

interface Tab {
  key: string;
  title: string;
}

export interface BankDetailsFormProps extends OwnAccountProps {
  routes?: readonly Tab[];
}

const OWN: readonly Tab[] = [{ key: 'crypto', title: '' }];

/** The bank accounts of the user, under a tab for each asset class that has its own. */
export const BankDetailsForm = widget<BankDetailsFormProps>(
  'BankDetailsForm',
  {},
  ({ routes, ...account }) => {
    const isMutualFundsEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
    const tabs = isMutualFundsEnabled && routes?.length ? routes : OWN;
    const [index, setIndex] = useState(0);
    const open = tabs[index]?.key;
    // the help on the same page depends on the open tab
    useEffect(() => setEntries({ bankDetailsSelectedIndex: open }), [open]);
    const draw = ({ key }: Tab) => {
      if (key === 'crypto') return <OwnAccount {...account} />;
      if (key === 'mf') return <FundAccount words={account.formText} />;
      return <AccountView account={undefined} words={account.formText} />;
    };
    return (
      <PillTabs
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        onPress={(i) => logRecord(account.logServiceEvent?.bankAssetTab, { assetClass: tabs[i]?.title })}
        draw={draw}
      />
    );
  },
);
