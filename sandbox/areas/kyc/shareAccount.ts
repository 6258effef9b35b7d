/*
 * Leads the user through three tasks that open an account for Indian shares. The page lists the
 * tasks with their marks, and its button calls `startShareTask` for the first one still open. That
 * operation sends the user out through `sendOut` and answers with the route to the outside page.
 * The callback given to `sendOut` notes a finished task in a set held per account, and a full set
 * marks the shares as passed. The page reads the same set, so it has to be fetched again after a
 * task to show the new state.
 */
import { randomUUID } from 'node:crypto';
import { box, button, node, note, text } from '@/core/nodes';
import { own } from '@/core/records';
import { all, failed, keyed, lastPage, outcome, page, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { learn } from '../../world/checkEnds';
import { sendOut } from '../../world/errands';
import { identityOf } from '../../world/identity';
import { MARKS } from './missing';

const PAGE = 'IE_KYC';

/** The tasks that open an account for Indian shares, in their order. The app knows them by these names. */
const TASKS = {
  trigger_digio_express_sdk: { title: 'Your Aadhaar', invitation: 'Share your Aadhaar', task: 'aadhaar' },
  selfie_kyc_sdk: { title: 'A selfie', invitation: 'Take a selfie', task: 'selfie' },
  esign_kyc_sdk: { title: 'Your signature', invitation: 'Sign with Aadhaar', task: 'signature' },
} as const;
type Task = keyof typeof TASKS;
const names = Object.keys(TASKS) as Task[];

/**
 * An account whose shares have already passed starts with all three tasks done, any other with an
 * empty set. `startTask` adds to this set and `tasks` reads it, so both must get the same set for
 * one account.
 */
const doneBy = perAccount(
  (account) => new Set<Task>(identityOf(account).shares === 'PASS' ? names : undefined),
);

const startTask = ({ params = {} }: { params?: { task?: Task } }, caller: Caller) => {
  const account = signedIn(caller);
  const done = doneBy(account);
  const currentTask = params.task as Task;
  const about = own(TASKS, currentTask);
  // The task name comes with the request, and the cast above checks nothing. An absent or unknown
  // name stops here, before an errand is sent out.
  if (!about) throw new Refusal(400, 'We do not know this task');
  const kid = sendOut((end: string) => {
    // Any other end leaves the task open, so the page offers it again.
    if (end === 'shared' || end === 'done') done.add(currentTask);
    // A set counts a repeated task once. Two selfies give a size of 1, and only three different
    // tasks reach the 3 that passes the shares.
    if (done.size === names.length) learn(account, { shares: 'PASS' });
  }, about.task);
  const success = [{ name: 'goBack' }, { name: 'refetchPage', params: { pageName: PAGE } }];
  const route = { kid, token: randomUUID(), asset: 'INDIAN_STOCKS', currentTask, callback: { success } };
  return { callback: { functionName: 'goToPage', callbackParams: { page: 'DIGIO', params: route } } };
};

function tasks({ params = {} }: { params?: { taskName?: string } }, caller: Caller): PageAnswer {
  const title = 'Your demat account';
  // This comes before `signedIn`, so the error page can be shown without a signed-in user.
  if (params.taskName === 'something_went_wrong')
    return withFooter(
      lastPage(
        failed(
          'Something went wrong',
          note('Your details are saved. You can continue where you left off.', { textAlign: 'center' }),
        ),
      ),
      button('Try again', { name: 'goBack' }),
    );
  const done = doneBy(signedIn(caller));
  // The order of `TASKS` decides. With only the selfie done, Aadhaar is next. When all are done
  // this is undefined, which changes both the heading and the button.
  const next = names.find((name) => !done.has(name));
  const { components, pageAttributes } = withFooter(
    page(
      title,
      next
        ? text('Three short steps', { variant: 'header3', weight: 800, mt: 'xs', mb: 'lg' })
        : outcome('Your account is ready'),
      box(
        { gap: 12 },
        ...names.map((name) =>
          keyed(
            name,
            node('verificationCard', {
              title: TASKS[name].title,
              subTitle: done.has(name) ? 'Done' : 'To do',
              icon: MARKS[done.has(name) ? 'done' : 'missing'].name,
            }),
          ),
        ),
      ),
    ),
    next
      ? keyed(
          `begin ${next}`,
          button(TASKS[next].invitation, {
            name: 'callAPI',
            params: { queries: [{ name: 'startShareTask', type: 'mutation', variables: { task: next } }] },
          }),
        )
      : button('Done', all({ name: 'refetchPage', pageName: 'IE_TRADE' }, { name: 'goBack' })),
  );
  return { components, pageAttributes, pageName: PAGE };
}

/** The account for Indian shares, as far as the user opens it on pages outside. */
export const shareAccount: Area = {
  operations: { startShareTask: startTask },
  pages: { [PAGE]: tasks },
};
