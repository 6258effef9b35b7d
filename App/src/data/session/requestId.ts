import { Storage } from '@/core/storage/storage';

const hex = (value: number | bigint, digits: number) => value.toString(16).padStart(digits, '0');
const random = (bits: number) => Math.floor(Math.random() * 2 ** bits);

// a random node is told from a real one by its lowest bit of the first byte
const node = hex(random(7) * 2 + 1, 2) + hex(random(40), 10);
const clock = hex(0x8000 + random(14), 4);
let last = 0n;

/** A unique id that carries its time (UUID, version 1). */
function timeUuid(): string {
  // tenths of microseconds since 1582, never the same twice
  const now = BigInt(Date.now() + 12_219_292_800_000) * 10_000n;
  last = now > last ? now : last + 1n;
  const time = hex(last, 15);
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${clock}-${node}`;
}

/** Names one request in the backend's logs, and tells it which hidden test mode the app is in. */
export function requestId(api: 'graphql' | 'rest'): string {
  const modes = Storage.readJson<{ draftMode?: boolean; canaryMode?: boolean }>('canaryModeInfo');
  const mode = modes?.draftMode ? 'draft' : modes?.canaryMode ? 'canary' : '';
  // REST ids begin with the dash even without a mode
  if (api === 'rest') return `${mode}-${timeUuid()}`;
  return mode ? `${mode}-app-${timeUuid()}` : timeUuid();
}
