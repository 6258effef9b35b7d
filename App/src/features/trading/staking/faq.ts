import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { put } from '@/data/store/put';

/** Opens the help articles about staking. */
export function openFaq(allProperties: AnyRecord) {
  put('support', { topicId: '160', subtopicId: '161' });
  navigate('SUPPORTARTICLES', {
    topicId: 190,
    subtopicId: 161,
    hasRequestedSubArticles: false,
    secondarySubtopicId: 0,
    asset: '',
  });
  logService({ name: 'Earn FAQ clicked', allProperties });
}
