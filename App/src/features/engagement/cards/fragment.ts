/*
 * Registers the cards under their layout names, with their code imported on demand, along with the
 * actions for reading on and sharing.
 */
import { type Action, fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { type CryptoByte, readOn, shareByte } from './bytes';

const handleByteReadMore: Action<{ item?: CryptoByte }> = ({ params }) => readOn(params.item);
/**
 * Without an item, shareByte falls back to an empty entry and returns before sharing.
 */
const onByteShare: Action<{ item?: CryptoByte }> = ({ params }) => shareByte(params.item);

/** What the learn feed and the home show to learn. */
export const cards = fragment({
  components: later(
    () => import('./widgets'),
    ['cryptoBytesCarousel', 'homeQuiz', 'learnNewsCard', 'pollCard', 'quizCard', 'reelsCard', 'storyCard'],
  ),
  actions: { handleByteReadMore, onByteShare },
});
