import { box, button, note, text } from '@/core/nodes';
import { open, page, tile } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { identityOf } from '../../world/identity';

const way = (
  title: string,
  words: string,
  invitation: string,
  activeFlowType: 'Express' | 'Manual',
  isAgain: boolean,
) =>
  tile(
    text(title, { variant: 'title1', weight: 700 }),
    note(words),
    button(
      invitation,
      { name: 'startManualKyc', params: { activeFlowType, is_rekyc_enabled: isAgain } },
      { variant: activeFlowType === 'Express' ? 'primary' : 'secondary' },
    ),
  );

/** How the user wants to show who they are. */
function ways(_: unknown, caller: Caller): PageAnswer {
  const { check, isRecheckDue } = identityOf(signedIn(caller));
  const title = 'Verify your identity';
  if (check === 'PASS' && !isRecheckDue)
    return page(
      title,
      text('We know who you are', { variant: 'header3', weight: 800, mt: 'lg', mb: 'lg' }),
      button('See all steps', open('KYC_MAIN'), { variant: 'secondary' }),
    );
  return page(
    title,
    note('The law wants us to know who trades. Choose what suits you.', { mt: 'xs', mb: 'lg' }),
    box(
      { gap: 16 },
      way(
        'With your Aadhaar',
        'Takes less than a minute. Your mobile number must be linked to it.',
        'Use my Aadhaar',
        'Express',
        isRecheckDue,
      ),
      way(
        'With pictures of documents',
        'Your PAN card, and your passport, Voter ID or driving licence. Takes three minutes.',
        'Take pictures',
        'Manual',
        isRecheckDue,
      ),
    ),
  );
}

const choose: Answer = ({ activeFlow }: { activeFlow?: string }, caller) => {
  const identity = identityOf(signedIn(caller));
  if (activeFlow !== 'Express' && activeFlow !== 'Manual') return { success: false };
  // what has been shown holds, whichever way it was
  if (identity.check !== 'PASS') identity.flow = activeFlow;
  return { success: true };
};

/** What an older check has shown holds no more. Name, birthday and PAN stay. */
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
