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
 * Keeps covered screens from rendering. `metro.config.js` puts it in the place of the package `react-freeze`, which
 * throws its promise instead of using it: as soon as three screens are frozen, React would try to render them again and
 * again.
 */
export const Freeze = ({ placeholder = null, ...content }: FreezeProps) => (
  <Suspense fallback={placeholder}>
    <Content {...content} />
  </Suspense>
);
