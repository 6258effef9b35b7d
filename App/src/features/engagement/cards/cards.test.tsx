/*
 * Tests the cards through what the user sees and what the sandbox backend receives. Rendered
 * quizzes and polls are read by the accessible labels of their buttons, while sending, shares and
 * shared links are checked by calling their functions directly. Each test starts with empty
 * entries, a reset sandbox and a signed-in user.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { calculatedENV } from '@/core/config/settings';
import * as share from '@/core/platform/share';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { shareByte } from './bytes';
import { PollCard, sharesOf } from './PollCard';
import { QuizCard } from './QuizCard';
import { sendAnswer } from './sendAnswer';

beforeEach(async () => {
  onlyEntries({});
  await sandbox.reset();
  await signInForTest();
  // Vitest runs a function returned from beforeEach after the test, so the spy on sharing does not
  // outlive it.
  return () => vi.restoreAllMocks();
});

/**
 * option_index is one more than the position, which lets the tests tell a sent index from a stored
 * position.
 */
const options = ['12 million', '21 million', 'No limit'].map((key, i) => ({
  key,
  value: String(i),
  option_index: i + 1,
  is_answer: i === 1,
  votes: [3, 1, 0][i],
}));
const byte = { crypto_byte_id: 4, crypto_byte_content_id: 40, byte_type: 'quiz', heading: 'How many?' };
const quiz = { ...byte, meta_data: { quiz_data: { options, total_views: 99 } } };
const poll = { ...byte, meta_data: { poll_data: { options, total_views: 4 } } };

/**
 * Labels in the order of the page, so a comparison covers order, marks and percentages at once.
 */
const answers = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
const sent = async () =>
  (await sandbox.arrived('submitCryptoByteResponse')).map(({ args }) => args.optionIndex);

const OPEN = ['12 million', '21 million', 'No limit'];
/**
 * After a press on the first option: the chosen one is marked wrong, the right one is revealed,
 * and the third stays plain because it is neither.
 */
const MARKED = ['12 million Selected, Wrong answer', '21 million Right answer', 'No limit'];

test('a quiz takes one answer, and still shows it when the user comes back', async () => {
  const { unmount } = render(<QuizCard item={quiz} />, { wrapper: Connected });
  expect(answers()).toEqual(OPEN);
  await press('12 million');
  expect(answers()).toEqual(MARKED);
  // A pattern, because the label now ends with its mark and no longer equals the bare text.
  await press(/^21 million/);
  unmount();
  render(<QuizCard item={quiz} />, { wrapper: Connected });
  expect(answers()).toEqual(MARKED);
  await press(/^No limit/);
  // The card does not wait for the sending, so the test has to. A single index of 1 shows that the
  // two later presses sent nothing.
  await waitFor(async () => expect(await sent()).toEqual([1]));

  // the app has been closed meanwhile
  cleanup();
  // With the store's entries emptied, the answer can come only from the device's storage.
  onlyEntries({});
  const { rerender } = render(<QuizCard item={quiz} />, { wrapper: Connected });
  expect(answers()).toEqual(MARKED);
  // Answers are kept by content id, so a different id in the same mounted card shows an open
  // question.
  rerender(<QuizCard item={{ ...quiz, crypto_byte_content_id: 41 }} />);
  expect(answers()).toEqual(OPEN);
});

// The last value is how often the question should open again: once after a refusal, not at all
// when the answer may have been counted.
test.each([
  ['that is refused can be given again', { kind: 'fail', status: 400 }, 1],
  ['that may have been counted stays', { kind: 'fail', acts: true }, 0],
])('an answer %s', async (_, fault, times) => {
  await sandbox.fault({ operation: 'submitCryptoByteResponse', ...fault });
  const reopen = vi.fn();
  // sendAnswer handles these failures itself, so its promise resolves and the calls can be counted
  // right afterwards.
  await sendAnswer(quiz, options[0]!, reopen);
  expect(reopen).toHaveBeenCalledTimes(times);
});

test('a user who has voted sees the result', async () => {
  render(<PollCard item={{ ...poll, poll_config: { options: { variant: 'poll' } } }} />, {
    wrapper: Connected,
  });
  expect(answers()).toEqual(OPEN);
  await press('21 million');
  // Votes of 3, 1 and 0 become 3, 2 and 0 with the user's own, out of 5.
  expect(answers()).toEqual(['12 million 60%', '21 million 40%', 'No limit 0%']);
  await waitFor(async () => expect(await sent()).toEqual([2]));
});

// The vote goes to position 2. From no votes it holds the whole 100 percent; from 3, 1 and 0 the
// counts become 3, 1 and 1, which gives 60, 20 and 20.
test.each([
  ['none', [0, 0, 0], [0, 0, 100]],
  ['some, sent as texts', ['3', '1', '0'], [60, 20, 20]],
])('with %s before it, a vote is counted', (_, votes, shares) => {
  const before = options.map((option, i) => ({ ...option, votes: votes[i] }));
  expect(sharesOf(before, 2)).toEqual(shares);
});

// A link containing "onelink" is replaced by the app's own link with the entry's id, and another
// link is passed on as it is.
test.each([
  ['https://orvanta.onelink.example/4', `${calculatedENV('WEB_LINK_PREFIX')}?navigation=CRYPTO_BYTES&id=4`],
  ['https://news.example/4', 'https://news.example/4'],
])('an entry with the link %s is shared with the link %s', async (deep_link, link) => {
  const shareText = vi.spyOn(share, 'shareText').mockResolvedValue('shared');
  await shareByte({ ...byte, deep_link });
  // The link is the last word of the shared text, so what follows the final space is compared.
  expect(shareText.mock.calls[0]?.[0].split(' ').at(-1)).toBe(link);
});
