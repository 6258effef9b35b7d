/** A file that takes longer does not come any more. */
const LONGEST = 30_000;

declare const __loadBundleAsync: (path: string) => Promise<void>;

/** In a browser, what several late files have in common is a file of its own. The app's page names it. */
async function commonCode() {
  const path = globalThis.document?.querySelector<HTMLMetaElement>('[name=common-code]')?.content;
  if (path) await __loadBundleAsync(path);
}

function inTime<T>(work: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('a file of the app does not come')), LONGEST);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** A file of the app that comes when it is first needed, and then stays. Every `import()` goes through here. */
export class LateFile<M extends object> {
  /** What the file exports, once it is here. */
  content: M | undefined;
  /** Waits through all failures, whoever asks again. */
  readonly arrival: Promise<M>;
  readonly #load: () => Promise<M>;
  #arrive = (_: unknown) => {};
  #coming: Promise<M> | undefined;

  constructor(load: () => Promise<M>) {
    this.#load = load;
    this.arrival = new Promise((resolve) => {
      this.#arrive = resolve as (content: unknown) => void;
    });
  }

  /** Asks again after a failure. */
  fetch(): Promise<M> {
    this.#coming ??= inTime(commonCode().then(this.#load)).then(
      (content) => {
        this.content = content;
        this.#arrive(content);
        return content;
      },
      (error) => {
        this.#coming = undefined;
        throw error;
      },
    );
    return this.#coming;
  }
}
