import { navigatePop } from '@/core/navigation/navigation';
import { ipAddress } from '@/core/platform/ipAddress';
import { type AnyRecord, readPath } from '@/core/records';
import { SUBMIT_MF_TOS } from '@/data/catalogue/funds';
import { Refused, refusalIn } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { mergeEntry, setEntries } from '@/data/store/entries';
import { closeBottomSheet } from '@/data/store/sheets';
import { answerRemoval } from '@/features/funds/nominees/edit';
import { runAction } from '@/sdui/kit/runAction';
import { orTell } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface Next {
  page?: string;
  params?: AnyRecord;
}

/** What layouts say about a sheet of the pages for funds. */
export interface SheetChange extends Next {
  /** Whether the sheet is open. */
  value?: unknown;
  /** The page to open next. With "goBack" the app goes back by `count` screens. */
  navigationParams?: Next;
  count?: number;

  /**
   * The units of a holding. If all of them can be sold, the page for that opens; otherwise a sheet shows what is still
   * locked.
   */
  total_units?: unknown;
  redeemable_units?: unknown;
  redemption_allowed?: unknown;
  /** The page on which the holding is sold. */
  pageName?: string;

  /** Whether the user has confirmed that a nominee is to be removed. */
  removeNominee?: boolean;

  webURL?: string;
  articleTitle?: string;
}

const goTo = ({ page, params }: Next) => runAction('goToPage', { page, params });

const isFree = ({ total_units, redeemable_units, redemption_allowed }: SheetChange) =>
  !!total_units && total_units === redeemable_units && redemption_allowed === true;

/** Opens or closes a sheet, and may lead on from it. */
const openOrLeave = (entry: string) => (change: SheetChange) => {
  const { value, navigationParams: next, count } = change;
  const isBack = next?.page === 'goBack';
  setEntries({ [entry]: isBack ? false : value });
  if (isBack) navigatePop(count);
  else if (next) return goTo(next);
  return undefined;
};

interface Terms extends AnyRecord {
  device_info?: AnyRecord;
  additional_data?: AnyRecord;
}

/** Saves the terms that the user has accepted, and then opens the next page. */
async function acceptTerms({ page, params = {} }: SheetChange) {
  closeBottomSheet();
  setEntries({ openHomeMFTosBottomSheet: false });
  const screen = thisScreen();
  const [first = {}, ...others] = (params.tosData ?? []) as readonly Terms[];
  const accepted = {
    ...first,
    device_info: { ...first.device_info, ip: await ipAddress() },
    additional_data: { ...first.additional_data, timestamp: Date.now() },
  };
  await orTell(async () => {
    const answer = await send(SUBMIT_MF_TOS, { params: [accepted, ...others] });
    const kept = readPath(answer, 'data');
    if (!Array.isArray(kept) || !kept.length) throw refusalIn(answer) ?? new Refused('');
  });
  if (page && screen.isInFront()) await goTo({ page, params });
}

/** What each change of a sheet does, by the name that layouts use for it. */
export const sheetChanges: Readonly<Record<string, (change: SheetChange) => unknown>> = {
  confirmAutopayBottomSheet: openOrLeave('confirmAutopayBottomSheet'),
  mfComplaintsBottomSheet: ({ value }) => setEntries({ mfComplaintsBottomSheet: value }),
  mutualFundGoToWrapper: acceptTerms,
  openArticleCloseBottomSheet({ page, webURL, articleTitle }) {
    closeBottomSheet();
    setEntries({ tosBottomSheet: false });
    return page && webURL ? goTo({ page, params: { webURL, articleTitle } }) : undefined;
  },
  openManageSipBottomSheet: (change) => mergeEntry('openManageSipBottomSheet', { ...change }),
  openMutualFundsKycBottomsheet: ({ value }) => setEntries({ openMutualFundsKycBottomsheet: value }),
  openNomineeDetailsBotttomSheet: ({ removeNominee }) => answerRemoval(removeNominee === true),
  openPercentageBottomSheet: () => setEntries({ nomineePercentageBottomSheet: true }),
  openPortfolioBottomSheet: (change) =>
    isFree(change)
      ? goTo({ page: change.pageName, params: { ...change, eventDetails: undefined } })
      : setEntries({ openPortfolioBottomSheet: change.value }),
  setupAutopayBottomsheet: ({ value }) => setEntries({ setupAutopayBottomsheet: value }),
  setupAutopayConfirmExitBottomsheet: openOrLeave('setupAutopayConfirmExitBottomsheet'),
};
