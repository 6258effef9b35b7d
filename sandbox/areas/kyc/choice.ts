import type { TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { open, page, tile } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { type Identity, identityOf } from '../../world/identity';

/**
 * One of the two ways to prove who the user is, and whether they have begun it. The app has a page with the same names.
 */
function way(
  flow: 'Express' | 'Manual',
  invitation: string,
  words: string,
  { flow: chosen, basic, isRecheckDue }: Identity,
): TypedNode {
  const isBegun = flow === chosen && basic === 'PASS' && !isRecheckDue;
  const isQuick = flow === 'Express';
  return tile(
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 8 },
      text(`${flow} KYC`, { variant: 'title1', weight: 700 }),
      ...(isBegun ? [node('badge', { variant: 'new', children: 'In Progress' })] : []),
      ...(isQuick && !isBegun ? [node('badge', { variant: 'popular', children: 'Recommended' })] : []),
    ),
    note(words),
    button(
      isBegun ? 'Resume KYC' : invitation,
      { name: 'startManualKyc', params: { activeFlowType: flow, is_rekyc_enabled: isRecheckDue } },
      { variant: isQuick ? 'primary' : 'secondary' },
    ),
  );
}

/** How the user wants to show who they are. */
function ways(_: unknown, caller: Caller): PageAnswer {
  const identity = identityOf(signedIn(caller));
  const { check, isRecheckDue } = identity;
  if ((check === 'PASS' && !isRecheckDue) || check === 'PROCESSING')
    return page(
      'Verify your identity',
      text(check === 'PASS' ? 'You are verified' : 'Under review', {
        variant: 'header3',
        weight: 800,
        mt: 'xs',
        mb: 'lg',
      }),
      button('See all steps', open('KYC_MAIN'), { variant: 'secondary' }),
    );
  return page(
    'Start Your KYC Now',
    note('We need to verify your identity before you can trade. Choose how.', { mt: 'xs', mb: 'sm' }),
    box(
      { gap: 16 },
      way(
        'Express',
        'Enter Aadhaar',
        'With your Aadhaar, in less than a minute. Your mobile number must be linked to it.',
        identity,
      ),
      way(
        'Manual',
        'Start KYC',
        'With photos of your PAN card and your passport, Voter ID or Aadhaar card. Takes three minutes.',
        identity,
      ),
    ),
  );
}

const choose: Answer = ({ activeFlow }: { activeFlow?: string }, caller) => {
  const identity = identityOf(signedIn(caller));
  if (activeFlow !== 'Express' && activeFlow !== 'Manual') return { success: false };
  // a passed check stays valid, whichever way it was made
  if (identity.check !== 'PASS') identity.flow = activeFlow;
  return { success: true };
};

/** Starts a new check when one is due: the results of the older one no longer count. Name, birthday and PAN stay. */
const beginAnew: Answer = (_, caller) => {
  const identity = identityOf(signedIn(caller));
  if (identity.isRecheckDue)
    Object.assign(identity, {
      express: 'NOT_STARTED',
      pan: 'NOT_STARTED',
      document: 'NOT_STARTED',
      isRecheckDue: false,
    });
  return {};
};

export const choice: Area = {
  operations: { resetKyc: beginAnew, setActiveFlow: choose },
  pages: { KCP: ways },
};
