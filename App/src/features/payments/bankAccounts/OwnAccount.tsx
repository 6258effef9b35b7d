import { useState } from 'react';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { AccountForm } from './AccountForm';
import { AccountNews } from './AccountNews';
import { AccountView } from './AccountView';
import type { AccountEvents, AccountRecord, AccountWords } from './account';

export interface OwnAccountProps {
  bankData?: AccountRecord;
  formText?: AccountWords;
  cryptoToastMsg?: string;
  logServiceEvent?: AccountEvents;
}

/** The user's bank account for deposits into the wallet and withdrawals from it. They can add or change it here. */
export function OwnAccount({ bankData, formText, cryptoToastMsg, logServiceEvent }: OwnAccountProps) {
  const isVerified = bankData?.verification_status === 'COMPLETED';
  const [isWanted, setWanted] = useState(false);
  const toggle = (isOpen: boolean) => {
    const event = logServiceEvent?.bankDetailsEditToggle;
    const isOfFunds = readPath(event, 'tenant') === 'mutual_fund';
    logRecord(event, { assetClass: isOfFunds ? 'Mutual Funds' : 'Crypto' });
    setWanted(isOpen);
  };
  const isShown = useStore((_, entry) => entry('bankDetailsSelectedIndex') === 'crypto');
  const news = <AccountNews account={bankData} words={cryptoToastMsg} />;
  if (isVerified && !isWanted)
    return (
      <AccountView account={bankData} words={formText} onEdit={() => toggle(true)}>
        {news}
      </AccountView>
    );
  return (
    <>
      {isVerified && isShown && <BackGuard onBackHandler={() => setWanted(false)} isForPage />}
      <AccountForm account={bankData} isVerified={isVerified} words={formText} onDone={() => toggle(false)}>
        {!isVerified && news}
      </AccountForm>
    </>
  );
}
