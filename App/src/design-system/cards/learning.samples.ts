/*
 * Describes a sample page on short lessons, quiz answers, polls and notifications as plain data.
 * Components known by a type name go through `node`, while `NotificationCard` is handed over
 * itself through `fromCode`. Shared attributes are spread first, so that each sample adds only
 * what sets it apart.
 */
import { node } from '@/core/nodes';
import { coinLogo, fromCode, named, picture, press, row, type Samples } from '@/design-system/frame/samples';
import { NotificationCard } from './NotificationCard';

/**
 * Gives every quiz and poll option the same value and action; the samples differ in label and
 * state.
 */
const answer = { value: 'a', actions: press };
const message = {
  title: 'Bitcoin is up 5%',
  message: 'It costs ₹56,12,345 now. Your alert was set to ₹55,00,000.',
  date: '2 hours ago',
};

/**
 * The poll shares 64.2857 and 35.7143 add up to 100 and have long fractions, while 0 differs from
 * the last option, which has no share at all.
 */
export const samples: Samples = {
  title: 'Learning and messages',
  about: 'Short lessons, questions about them, and what the app has to say.',
  nodes: [
    named(
      'Something short',
      row(
        node('cryptoByteCard', {
          title: 'What is a wallet?',
          backgroundImage: picture('story_3'),
          actions: press,
        }),
        node('cryptoByteCard', { title: 'Without a picture' }),
      ),
    ),
    named(
      'A quiz',
      node('quizPollOption', { ...answer, label: 'Open' }),
      node('quizPollOption', { ...answer, label: 'Chosen', isSelected: true }),
      node('quizPollOption', { ...answer, label: 'Right', isCorrect: true }),
      node('quizPollOption', {
        ...answer,
        label: 'Chosen and wrong, in words that need more than a single line',
        isSelected: true,
        isCorrect: false,
      }),
    ),
    named(
      'A poll',
      ...[64.2857, 35.7143, 0].map((votePercentage) =>
        node('quizPollOption', { ...answer, variant: 'poll', label: 'Ethereum', votePercentage }),
      ),
      node('quizPollOption', { ...answer, variant: 'poll', label: 'Nobody has voted yet' }),
    ),
    named(
      'Messages',
      fromCode(NotificationCard, {
        ...message,
        primaryCTALabel: 'Buy',
        primaryCTALink: 'buy',
        secondaryCTALabel: 'Edit alert',
        secondaryCTALink: 'edit',
        onClick: () => {},
      }),
      fromCode(NotificationCard, { ...message, isRead: true, iconURL: coinLogo('bitcoin') }),
    ),
  ],
};
