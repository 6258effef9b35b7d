declare const __loadBundleAsync: (path: string) => Promise<void>;

/**
 * In a browser, the code that several late files share is a file of its own, which must come first. The app's page
 * names it.
 */
async function commonCode() {
  const path = globalThis.document?.querySelector<HTMLMetaElement>('[name=common-code]')?.content;
  if (path) await __loadBundleAsync(path);
}

/** A part of the app that is fetched when it is first needed, and then kept. Every `import()` goes through here. */
export class LateFile<M extends object> {
  /** What the file exports, once it is here. */
  content: M | undefined;
  /** Resolves when the file is here, however many calls of `fetch` that takes. */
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

  /**
   * Fetches the file once. After a failure, the next call tries again. On a slow connection this may take long: whoever
   * can go on without the file waits for it by `awaited`.
   */
  fetch(): Promise<M> {
    this.#coming ??= commonCode()
      .then(this.#load)
      .then(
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
