import { Spoken } from '@/design-system/basics/Spoken';

/** Tells a screen reader how many hits have come. */
export const Found = ({ count = 0 }: { count?: number }) => (
  <Spoken words={count > 0 && `${count} ${count === 1 ? 'result' : 'results'}`} />
);
