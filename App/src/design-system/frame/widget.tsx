import {
  Component,
  createContext,
  type FunctionComponent,
  memo,
  type NamedExoticComponent,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
} from 'react';
import type { AnyRecord } from '@/core/records';
import { type Kind, readAs, type TextKinds } from './kinds';

export type ThemeName = 'dark' | 'light';
export interface ComponentError {
  message: unknown;
  err?: unknown;
}

/** Handed in once at the root: the library itself knows neither the settings nor the error reporter. */
export interface Environment {
  theme: ThemeName;
  report: (error: ComponentError, component: string) => void;
}
export const EnvironmentContext = createContext<Environment>({ theme: 'dark', report: () => {} });

interface Common {
  onError?: (error: ComponentError) => void;
  isLoading?: boolean;
  testId?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** What every widget takes beside its own properties. */
export interface FrameProps extends Common {
  /** Overrides the theme for this widget and everything inside it. */
  theme?: ThemeName;
}

/** What the body of a widget gets beside the widget's properties. */
interface Framed extends Common {
  /** Reports "Error in <widget> <step>". */
  fail: (step: string, err?: unknown) => void;
}

export interface Frame<P> {
  /** Properties that must be given. Null and undefined do not count; 0, false and an empty text do. */
  required?: readonly (keyof P | 'children')[];
  /** Further properties that a node from a query must have, and their kinds. A node without them is dropped. */
  fetched?: Partial<Record<keyof P | 'children', Kind>>;
  /**
   * Properties whose texts are converted to numbers, or whose numbers are converted to texts. Numbers in `fetched` and
   * names like "imageWidth" are converted anyway.
   */
  kinds?: Partial<Record<keyof P, 'number' | 'text'>>;
  /** One of these must be given; here an empty text does not count. */
  anyOf?: readonly (keyof P | 'children')[];
  /** Whether the given properties can be used, for example lists that need entries. */
  isUsable?: (props: P & FrameProps) => boolean;
  /** Drawn instead while `isLoading` is set. */
  skeleton?: FunctionComponent<P & Framed>;
  /** Lists and stacks, which have no content while they load, check their properties only afterwards. */
  checkWhileLoading?: false;
  /** For the few widgets that report missing properties in other words. */
  missingMessage?: string;
}

/** A frame that also names the texts which would be taken for numbers. */
export type WholeFrame<P> = Frame<P> & TextKinds<P>;

export interface Widget<P> extends NamedExoticComponent<P & FrameProps> {
  frame: Frame<P>;
}

/** Draws nothing once something inside it has failed, and reports that. */
export class Boundary extends Component<{ report: (error: ComponentError) => void; children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError() {
    return { failed: true };
  }
  override componentDidCatch(message: unknown, err: unknown) {
    this.props.report({ message, err });
  }
  override render() {
    return this.state.failed ? null : this.props.children;
  }
}

/** Reports once, after drawing: a report while drawing would repeat with every redraw. */
function Missing({ message, report }: { message: string; report: (error: ComponentError) => void }) {
  const send = useEffectEvent(report);
  useEffect(() => void send({ message }), [message]);
  return null;
}

function Themed({ theme, children }: { theme: ThemeName; children: ReactNode }) {
  const environment = useContext(EnvironmentContext);
  const value = useMemo(() => ({ ...environment, theme }), [environment, theme]);
  return <EnvironmentContext value={value}>{children}</EnvironmentContext>;
}

const absent = (value: unknown) => value === undefined || value === null;
const empty = (value: unknown) => absent(value) || value === '';

/** The properties, converted to the kinds that the widget takes. */
function taken<T extends object>(given: T, kinds: AnyRecord): T {
  // most properties need no change, so they are only copied when one does
  let changed: AnyRecord | undefined;
  for (const name in given) {
    const fit = readAs(kinds[name], name, given[name]);
    if (fit === given[name]) continue;
    changed ??= { ...given } as AnyRecord;
    changed[name] = fit;
  }
  return (changed as T | undefined) ?? given;
}

/**
 * The frame around every widget: required properties, theme, skeleton, and an error boundary, so that a widget that
 * fails disappears alone and is reported.
 */
export function widget<P extends object>(
  name: string,
  frame: WholeFrame<P>,
  Body: FunctionComponent<P & Framed>,
): Widget<P> {
  type Props = P & FrameProps;
  const { required = [], anyOf, fetched = {}, skeleton: Skeleton }: Frame<P> = frame;
  // texts are not converted, because the widget may still have to format a number that comes in place of one
  const numbers = Object.entries(fetched).filter(([, kind]) => kind === 'number');
  const kinds = { ...Object.fromEntries(numbers), ...frame.kinds };
  const message = frame.missingMessage ?? `You didn't passed required props in ${name}`;

  const isUsable = (given: Props) => {
    try {
      return frame.isUsable?.(given) ?? true;
    } catch {
      // `isUsable` has met a value that it did not expect
      return false;
    }
  };
  const lacks = (given: Props) =>
    required.some((key) => absent(given[key as keyof Props])) ||
    (anyOf?.every((key) => empty(given[key as keyof Props])) ?? false) ||
    !isUsable(given);

  const Framed = (props: Props) => {
    // the widget is drawn anew only when its properties change, so there is nothing in here to keep
    'use no memo';
    const given = taken(props, kinds);
    const environment = useContext(EnvironmentContext);
    const report = (error: ComponentError) =>
      given.onError ? given.onError(error) : environment.report(error, name);
    const loading = given.isLoading === true;
    if (lacks(given) && !(loading && frame.checkWhileLoading === false))
      return <Missing message={message} report={report} />;

    const theme = given.theme === 'dark' || given.theme === 'light' ? given.theme : environment.theme;
    const fail = (step: string, err?: unknown) => report({ message: `Error in ${name} ${step}`, err });
    const Shown = (loading && Skeleton) || Body;
    const drawn = (
      <Boundary report={report}>
        <Shown {...given} fail={fail} />
      </Boundary>
    );
    return theme === environment.theme ? drawn : <Themed theme={theme}>{drawn}</Themed>;
  };
  Framed.displayName = name;
  return Object.assign(memo(Framed), { frame }) as unknown as Widget<P>;
}
