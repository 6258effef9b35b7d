/*
 * Shows a bottom sheet whose visibility and texts both come from store entries, so it is opened by
 * setting `isMaintenanceBottomSheetOpened` to true. Closing writes false to the same entry, and
 * the component keeps no state of its own. A missing title or subtitle falls back to a fixed text.
 */
import { type AnyRecord, isRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { isUnderMaintenance } from '@/data/maintenance/maintenance';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Box } from '@/design-system/basics/Box';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { SORRY } from './FallbackPage';

const close = () => setEntries({ isMaintenanceBottomSheetOpened: false });

/**
 * When both classes are closed, `mutual_fund` is logged. Whatever is not a closure of mutual funds
 * goes out as `fixed_deposit`.
 */
const logShown = () =>
  logService({
    name: 'Maintenance Bottom Sheet Shown',
    allProperties: {},
    tenant: isUnderMaintenance('MUTUAL_FUNDS') ? 'mutual_fund' : 'fixed_deposit',
  });

/** Tells why a page of a closed asset class does not open. */
export function MaintenanceSheet() {
  const isOpen = useStore((_, entry) => entry('isMaintenanceBottomSheetOpened') === true);
  // The texts may lie one level deeper, under a field of the same name:
  // {maintenanceBottomSheetData: {title: 'A'}} gives the title 'A', while {title: 'B'} is used as
  // it is.
  const texts = useStore((_, entry): AnyRecord => {
    const announcement = entry('maintenanceBottomSheetData');
    if (!isRecord(announcement)) return {};
    const { maintenanceBottomSheetData: own } = announcement;
    return isRecord(own) ? own : announcement;
  });
  return (
    <BottomSheet isVisible={isOpen} onClose={close} onShow={logShown}>
      <Box alignItems="center">
        {texts.image ? (
          <Image src={String(texts.image)} width={221} height={104} resizeMode="contain" />
        ) : null}
        <Text variant="header3" weight={700} textAlign="center" mt="sm">
          {String(texts.title ?? 'Under Maintenance')}
        </Text>
        <Text variant="body" weight={700} color="grey01_black04" textAlign="center" mt="xs">
          {String(texts.subTitle ?? SORRY)}
        </Text>
      </Box>
    </BottomSheet>
  );
}
