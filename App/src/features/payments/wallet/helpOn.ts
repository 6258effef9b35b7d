import { navigate } from '@/core/navigation/navigation';

/** The asset class of a list, as queries name it. */
export type ListAsset = 'CRYPTO' | 'USST' | 'MUTUAL_FUNDS';

const DEPOSITS = 213;
const WITHDRAWALS = 219;

const openArticles = (subtopicId: number) =>
  navigate('SUPPORTARTICLES', {
    topicId: 190,
    subtopicId,
    hasRequestedSubArticles: false,
    secondarySubtopicId: 0,
    asset: '',
  });

export const helpOnDeposits = () => openArticles(DEPOSITS);

/** Opens the help for a transaction. Its label tells whether it is a deposit or a withdrawal. */
export function helpOn(asset: ListAsset, label = '') {
  if (asset === 'CRYPTO') openArticles(label.includes('Deposit') ? DEPOSITS : WITHDRAWALS);
  else if (asset === 'MUTUAL_FUNDS') navigate('SUPPORTSUBTOPICS', { topicId: 1, asset: 'mutual-funds' });
  else
    navigate('SUPPORTSUBTOPICS', {
      topicId: /Deposit|Withdrawal/.test(label) ? 105 : 107,
      asset: 'us-stocks',
    });
}
