import { type ComponentType, useEffect, useState } from 'react';
import { LateFile } from '@/core/lateFile';
import type { Load } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { useAnswer } from './useAnswer';

export interface AwaitedProps {
  hasFailed: boolean;
  retry: () => void;
}

/** What a late file exports, once it is here. The component that asks for it has it fetched. */
export function useLateFile<M extends object>(file: LateFile<M>) {
  const [content, setContent] = useState(file.content);
  const { hasFailed, retry } = useAnswer(content ? '' : 'file', () => file.fetch(), { repeats: true });
  useEffect(() => {
    // also when something else has fetched it
    if (!content) void file.arrival.then(setContent);
  }, [file, content]);
  return { content, hasFailed, retry };
}

interface LateProps {
  file: LateFile<object>;
  name: string;
  Awaited?: ComponentType<AwaitedProps>;
  given: AnyRecord;
}

function Late({ file, name, Awaited, given }: LateProps) {
  const { content, hasFailed, retry } = useLateFile(file);
  const Component = (content as Record<string, ComponentType> | undefined)?.[name];
  if (Component) return <Component {...given} />;
  return Awaited && <Awaited hasFailed={hasFailed} retry={retry} />;
}

/** A component of a late file. Until that is here, `Awaited` is in its place, or nothing. */
export function lateComponent<M extends object>(
  file: LateFile<M>,
  name: keyof M & string,
  Awaited?: ComponentType<AwaitedProps>,
): Load {
  const Component = (props: AnyRecord) => <Late file={file} name={name} Awaited={Awaited} given={props} />;
  return Object.assign(() => Component, { file });
}

/**
 * Widgets for a fragment whose file comes when a layout first names one of them. The file exports each under its
 * layout type: `...later(() => import('./widgets'), ['priceChart'])`.
 */
export function later<M extends object, const N extends keyof M & string>(
  load: () => Promise<M>,
  names: readonly N[],
): { [K in N]: Load & (() => M[K]) } {
  const file = new LateFile(load);
  return Object.fromEntries(names.map((name) => [name, lateComponent(file, name)])) as never;
}
