export { ArticleCard as learnNewsCard } from './ArticleCard';
export { CryptoBytesCarousel as cryptoBytesCarousel } from './CryptoBytesCarousel';
export { HomeQuiz as homeQuiz } from './HomeQuiz';
export { PollCard as pollCard } from './PollCard';
export { QuizCard as quizCard } from './QuizCard';
export { ReelsCard as reelsCard } from './ReelsCard';
export { StoryCard as storyCard } from './StoryCard';
