import { act, fireEvent } from '@testing-library/react';
import { onTestFinished, vi } from 'vitest';
import { sleep } from '@/core/async';
import { LateFile } from '@/core/lateFile';
import { getStackLength, navigatePop, push } from '@/core/navigation/navigation';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { monitoringAgent } from '@/core/platform/vendors/monitoringAgent';
import { authState } from '@/data/session/session';
import { closeBottomSheet } from '@/data/store/sheets';
import { SORRY } from '@/shell/fallback/FallbackPage';
import { sandbox, type Turn } from './sandbox';

type Page = readonly [name: string, params?: object];

/** Errors of the program, unlike those that say what the backend or a layout lacks. */
const FAULTS = /^(Type|Range|Reference|Syntax)Error|^Error: (Objects are not valid|Maximum update depth)/;
/** The moving light of a placeholder: once all answers are here, none may stand for something that still comes. */
const OUTLINE = '[style*="animation-play-state: running"][style*="animation-duration: 1800ms"]';

/** What a text shows when a value was not there. */
const HOLES = /\b(undefined|null|NaN|Invalid Date)\b|\[object /;

/** Where a browser finds what a screen reader says of an element. */
const NAMES = ['alt', 'aria-description', 'aria-label', 'aria-valuetext', 'placeholder', 'title'];

function* textsIn(root: Element): Generator<string> {
  for (const name of NAMES) yield root.getAttribute(name) ?? '';
  for (const node of root.childNodes)
    if (node.nodeType === Node.TEXT_NODE) yield String(node.textContent);
    else if (node instanceof Element && !['STYLE', 'SCRIPT'].includes(node.nodeName)) yield* textsIn(node);
}

const buttons = () => [
  ...document.querySelectorAll<HTMLElement>(':is([role=button], [role=tab], [role=radio], [role=switch])'),
];
const nameOf = (button: HTMLElement) => button.ariaLabel ?? button.textContent ?? '';
/** Ends the session, and with it the test. */
const LEAVES = /sign out|log out|forgot/i;
/** How many things are pressed on a page at most. */
const MOST = 25;

/**
 * Opens pages of the running app while the backend answers in other ways than usual (see `sandbox.turn`), and tells what
 * has broken on each. Another seed leaves out other fields. With `presses`, whatever a page offers is pressed once, so
 * that sheets and further pages open, too.
 */
export async function faultsWhenTurned(
  pages: readonly Page[],
  way: Turn,
  presses = false,
): Promise<string[]> {
  let running = 0;
  const count = <A extends unknown[], T>(work: (...args: A) => Promise<T>) =>
    async function counted(this: unknown, ...args: A) {
      running++;
      try {
        return await work.apply(this, args);
      } finally {
        running--;
      }
    };
  const { fetch } = globalThis;
  const { fetch: fetchFile } = LateFile.prototype;
  const errors: string[] = [];
  const spies = [
    vi.spyOn(globalThis, 'fetch').mockImplementation(count(fetch)),
    vi.spyOn(LateFile.prototype, 'fetch').mockImplementation(count(fetchFile)),
    vi
      .spyOn(crashReporter, 'recordError')
      .mockImplementation((error) => void errors.push(error.stack ?? String(error))),
    // a widget that fails vanishes alone
    vi
      .spyOn(monitoringAgent, 'customEvent')
      .mockImplementation((_, name, { message }) => void errors.push(`${message} in ${name}`)),
    vi.spyOn(console, 'error').mockReturnValue(),
    vi.spyOn(console, 'warn').mockReturnValue(),
  ];
  // also after a test that has taken too long, or the next one would count through these
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
  /** Until nothing more comes. Pages that ask again and again are not waited for. */
  const settle = async () => {
    for (let quiet = 0, all = 0; quiet < 3 && all < 300; all++) {
      // one step at a time, for React only draws at the end of each
      await act(() => sleep(5));
      quiet = running ? 0 : quiet + 1;
    }
  };

  const found = new Set<string>();
  const look = (place: string, depth: number) => {
    const thrown = errors.splice(0).filter((error) => FAULTS.test(error));
    const holes = [...textsIn(document.body)].filter((text) => HOLES.test(text) || text === SORRY);
    for (const fault of [...thrown, ...holes]) found.add(`${place}: ${fault}`);
    // a list that has more parts ends with one, and the home beneath waits longer for the user's holdings
    if (typeof way === 'string' && getStackLength() > depth && document.querySelector(OUTLINE))
      found.add(`${place}: an outline for good`);
  };

  await sandbox.turn(way);
  // some pages wait for the user's data, or until it is known that these are late
  while (!authState().hasUpdatedAssetStatus) await act(() => sleep(50));
  for (const [name, params = {}] of pages) {
    const place = `${name} ${JSON.stringify(params)}`;
    const below = new Set(buttons());
    const depth = getStackLength();
    const closeTo = (length: number) =>
      act(() => {
        closeBottomSheet();
        navigatePop(getStackLength() - length);
      });
    const open = async () => {
      act(() => push(name, params));
      await settle();
    };
    await open();
    look(place, depth);
    const pressed = new Set<string>();
    while (presses && pressed.size < MOST) {
      if (getStackLength() <= depth) await open();
      const isNew = (each: HTMLElement) =>
        !below.has(each) && !pressed.has(nameOf(each)) && !LEAVES.test(nameOf(each));
      const next = buttons().find(isNew);
      if (!next) break;
      pressed.add(nameOf(next));
      act(() => void fireEvent.click(next));
      await settle();
      look(`${place} > ${nameOf(next)}`, depth);
      closeTo(depth + 1);
    }
    closeTo(depth);
  }
  return [...found];
}
