export interface Fault {
  /** Root field of a GraphQL operation. */
  operation?: string;
  /** Path of a REST call. */
  path?: string;
  /**
   * - fail: the operation answers an error that carries `status`, the REST call has that status; 500 unless told
   * - status: the answer has the HTTP status `status`, 503 unless told
   * - empty: the answer holds nothing
   * - drop: the backend acts, but its answer is lost
   * - twice: the call arrives twice, and the second answer is the one that comes back
   * - delay: the answer comes late, by `ms`, a second unless told
   */
  kind: 'fail' | 'status' | 'empty' | 'drop' | 'twice' | 'delay';
  status?: number;
  /** The message of the refusal. */
  message?: string;
  /** With "fail", "status" and "empty": the backend acts all the same. */
  acts?: boolean;
  /** Milliseconds to wait before the answer. It works with every kind. */
  ms?: number;
  /** Waits for this, too, before the answer. */
  until?: Promise<unknown>;
  /** How many calls it hits; all of them unless told. */
  times?: number;
}

/** The switched-on faults. */
export class Faults {
  #faults: Fault[] = [];

  add(fault: Fault): void {
    this.#faults.push({ ms: fault.kind === 'delay' ? 1000 : 0, ...fault });
  }

  /** Keeps the next call of an operation or path waiting, until the returned function is called. */
  hold(name: string): () => void {
    let release = () => {};
    const until = new Promise<void>((done) => {
      release = done;
    });
    this.add({ [name.startsWith('/') ? 'path' : 'operation']: name, kind: 'delay', ms: 0, until, times: 1 });
    return release;
  }

  clear(): void {
    this.#faults = [];
  }

  /** The fault that hits this call; it has one time less to go. */
  take(name: string): Fault | undefined {
    const fault = this.#faults.find((each) => each.operation === name || each.path === name);
    if (fault?.times !== undefined && --fault.times <= 0) this.#faults.splice(this.#faults.indexOf(fault), 1);
    return fault;
  }
}
