import { ordinal } from '@/core/dates';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { keyed, link, open, page, row, strong, tile, withFooter } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { fundNamed } from '../../world/fundOrders';
import { hasPast } from '../../world/ledger';
import { rupees } from '../../world/market';
import { type Plan, plansOf } from '../../world/plans';
import { empty } from '../portfolio/empty';
import { fundLogo } from './fundRows';
import { called, sheetChange, small } from './mandateParts';

const SHEET = 'openManageSipBottomSheet';

const card = (origin: string) => (plan: Plan) => {
  const fund = fundNamed(plan.symbol);
  const coinName = fund.name;
  const icon = fundLogo(fund, origin);
  const time = `${rupees(plan.amount, 0)} on the ${ordinal(plan.day)} of every month`;
  const chosen = { value: true, orderId: plan.id, isin: plan.symbol, icon, coinName, time };
  return keyed(
    plan.id,
    box(
      {
        color: 'black01',
        radius: 'lg',
        p: 'sm',
        gap: 4,
        accessibilityLabel: `${coinName}, ${time}`,
        actions: { onClick: sheetChange(SHEET, chosen) },
      },
      row(strong(coinName), node('icon', { name: 'right_triangle_arrow_grey', size: 'xs' })),
      note(time),
    ),
  );
};

const chosenSheet = fed(
  'mfManageSipBottomSheet',
  node(
    'bottomSheet',
    {},
    box(
      { alignItems: 'center', gap: 8, mb: 'lg' },
      fed('mfManageSipBottomSheetFundImage', node('icon', { label: 'Fund', size: 'xl' })),
      fed(
        'mfManageSipBottomSheetFundData',
        box(
          { alignItems: 'center', gap: 4 },
          called('mfManageSipBottomSheetFundName', text('', { variant: 'header4', weight: 700 })),
          called('mfManageSipBottomSheetFundDate', small('')),
        ),
      ),
      small('You keep your units. Only future instalments stop.'),
    ),
    box(
      { gap: 8 },
      button('Cancel this SIP', { name: 'cancelSip' }, { variant: 'secondary' }),
      button('Keep it', sheetChange(SHEET, { value: false })),
    ),
  ),
);

const COMPLAINTS = 'mfComplaintsBottomSheet';

/** The day of the month on which the sheet opens by itself. */
const DAY = '1';

/** Who has only just begun has to press the link. */
const complaintsSheet = (isNew: boolean) =>
  fed(
    COMPLAINTS,
    node(
      'bottomSheet',
      isNew ? {} : { mfComplaintsDate: DAY },
      text('Is something wrong with a fund?', { variant: 'header3', weight: 700, mb: 'xs' }),
      note('Tell us, and we will settle it with the fund house within 21 days.', { mb: 'lg' }),
      button('Tell us', open('SUPPORT')),
      box(
        { flexDirection: 'row', justifyContent: 'center', gap: 4, mt: 'sm' },
        small('Closes in'),
        fed(`${COMPLAINTS}CloseTimer`, note('', { isOpenInBottomSheet: true })),
      ),
    ),
  );

function list(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const plans = plansOf(account);
  const title = 'Your SIPs';
  if (!plans.length)
    return {
      pagename: 'mfManageSipEmpty',
      ...withFooter(
        page(title, empty('No SIPs yet', 'With a SIP, you invest the same amount every month.')),
        button('Find a fund', open('ASSETHOME', { asset: 'MF' })),
      ),
    };
  return {
    pagename: 'mfManageSip',
    ...page(
      title,
      called('listContainerManageSip_main', box({ gap: 12, mb: 'lg' }, ...plans.map(card(caller.origin)))),
      tile(link('info', 'Report a problem with a fund', sheetChange(COMPLAINTS, { value: true }))),
      chosenSheet,
      complaintsSheet(!hasPast(account)),
    ),
  };
}

const cancel: Answer = (
  { order_id, consent_ids = [] }: { order_id?: string; consent_ids?: readonly number[] },
  caller,
) => {
  const plans = plansOf(signedIn(caller));
  const place = plans.findIndex(({ id }) => id === order_id);
  if (place < 0 || !consent_ids.length) return { status: 'fail' };
  plans.splice(place, 1);
  return { status: 'success' };
};

/** The plans by which a user invests each month. */
export const sips: Area = {
  operations: { cancelMutualfundSipOrder: cancel },
  pages: { fetchManageSipAPI: list },
};
