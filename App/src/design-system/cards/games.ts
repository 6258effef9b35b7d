export { GameScoreCard as gameScoreCard } from './GameScoreCard';
export { GamificationCard as gamificationCard } from './GamificationCard';
export { IeQuizCard as ieQuizCard } from './IeQuizCard';
export { ScratchCard as scratchCard } from './ScratchCard';
