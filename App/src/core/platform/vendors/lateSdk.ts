import { sleep } from '@/core/async';
import { LateFile } from '@/core/lateFile';

/** Milliseconds for which the first screen has the network to itself. */
const MOMENT = 3000;

/**
 * A vendor's package, which is fetched some time after its first use. The calls wait for it, and are then carried out
 * one after the other. Nobody hears of a failure: most come from blockers of advertisements.
 */
export function lateSdk<Sdk extends object>(load: () => Promise<Sdk>) {
  const file = new LateFile(load);
  const ignore = () => {};
  let last: Promise<unknown> = file.arrival;
  let moment: Promise<void> | undefined;
  return (call: (sdk: Sdk) => unknown): void => {
    last = last.then(async () => call(await file.arrival)).catch(ignore);
    moment ??= sleep(MOMENT);
    // when the package did not come, the next call tries again
    void moment.then(() => file.fetch()).catch(ignore);
  };
}
