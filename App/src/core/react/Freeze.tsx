import { type ReactNode, Suspense, use } from 'react';

const never = new Promise<never>(() => {});

interface FreezeProps {
  freeze: boolean;
  children: ReactNode;
  placeholder?: ReactNode;
}

function Content({ freeze, children }: Omit<FreezeProps, 'placeholder'>) {
  if (freeze) use(never);
  return children;
}

/**
 * What covered screens are kept from drawing with. The package of this name throws instead of using the promise: as
 * soon as three screens are frozen, React tries them again and again, and never rests. `metro.config.js` puts this in
 * its place.
 */
export const Freeze = ({ placeholder = null, ...content }: FreezeProps) => (
  <Suspense fallback={placeholder}>
    <Content {...content} />
  </Suspense>
);
