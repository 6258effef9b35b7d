import type { EmptyTexts } from '@/charts/NothingToShow';

// The texts that a chart shows when it has no line to draw.

export const FAILED: EmptyTexts = {
  title: 'Could not load prices',
  subTitle: 'Please check your connection.',
  buttonTitle: 'Try again',
};

export const EMPTY: EmptyTexts = {
  title: 'Graph Data is not available',
  subTitle: 'There are no prices for this time yet.',
  buttonTitle: 'Try again',
};
