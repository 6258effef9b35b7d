import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { ProfileListCard, type ProfileListCardProps } from '@/design-system/cards/ProfileListCard';
import { widget } from '@/design-system/frame/widget';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { runAction } from '@/sdui/kit/runAction';
import { handleAddUpiId } from './upiIds';

interface UpiId extends Pick<ProfileListCardProps, 'coinIcon' | 'pillLabel'> {
  id: string | number;
  upi_id: string;
  /** Company whose payment app the ID belongs to. */
  vendor?: string;
  selected?: boolean;
  isHaveRadioButton?: boolean;
  /** This row is not a UPI ID, but has the button for adding one. */
  isHavePill?: boolean;
}

export interface UpiIdListProps
  extends Pick<ProfileListCardProps, 'subTitleColor' | 'pillVariant' | 'bgRadius'> {
  verifiedUpiIds: readonly UpiId[];
  hrColor?: CardColour;
  /** The analytics events, by the action of the user. */
  logServiceEvent?: AnyRecord;
}

/** The most rows, including the one for adding an ID. */
const MOST = 6;

function add(count: number, logServiceEvent: AnyRecord | undefined) {
  if (count <= MOST) return handleAddUpiId({ logServiceEvent, params: {} });
  const message = 'Maximum no of UPI IDs added. Please use existing UPI IDs to make deposits.';
  return runAction('handleShowToast', { params: { toastType: 'error', position: 'bottom', message } });
}

function choose(upiId: string, logServiceEvent: AnyRecord | undefined) {
  put('upi', { selectedUpiId: upiId });
  logRecord(readPath(logServiceEvent, 'UpiSelectionCard'));
}

/** The list of the user's UPI IDs, from which they choose the one to pay with. */
export const UpiIdList = widget<UpiIdListProps>(
  'UpiSelectionCard',
  { required: ['verifiedUpiIds'] },
  ({ verifiedUpiIds: ids, hrColor = 'black02', bgRadius = 'md', logServiceEvent, ...look }) => {
    const { chosen, isDisabled } = useStore(({ upi }) => ({
      chosen: upi.selectedUpiId,
      isDisabled: upi.isAppOpening,
    }));
    useLayoutEffect(() => {
      const isThere = ids.some(({ upi_id }) => upi_id === store.getState().upi.selectedUpiId);
      const marked = ids.find(({ selected }) => selected)?.upi_id;
      put('upi', { selectedUpiId: marked ?? (isThere ? store.getState().upi.selectedUpiId : '') });
    }, [ids]);
    const rows = ids.map(({ id, upi_id, vendor = 'Upi', isHaveRadioButton, isHavePill, ...row }, i) => (
      <View key={id}>
        {i > 0 && <Hr color={hrColor} />}
        <ProfileListCard
          {...look}
          coinIcon={row.coinIcon}
          title={upi_id}
          subTitle={vendor}
          radio={isHaveRadioButton}
          isRadioSelected={upi_id === chosen}
          pill={isHavePill}
          pillLabel={row.pillLabel}
          isDisabled={isDisabled}
          onClick={() => {
            if (isHaveRadioButton) choose(upi_id, logServiceEvent);
            return isHavePill && add(ids.length, logServiceEvent);
          }}
        />
      </View>
    ));
    return (
      <Card color="black01" radius={bgRadius} isOverflowHidden>
        {rows}
      </Card>
    );
  },
);
