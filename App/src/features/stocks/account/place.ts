import { calculatedENV } from '@/core/config/settings';
import { isRecord, readPath } from '@/core/records';
import { fetchWithTimeout } from '@/data/session/fetchWithTimeout';

/** A post office, as the public directory of PIN codes describes it. */
export interface Place {
  District?: string;
  State?: string;
  Country?: string;
  Pincode?: string;
}

/**
 * Finds the place of a PIN code; undefined when there is no such code. The directory belongs to somebody else, so it
 * gets nothing but the code.
 */
export async function findPlace(pin: string): Promise<Place | undefined> {
  const response = await fetchWithTimeout(`${calculatedENV('PINCODE_LOOKUP_API_URL')}/pincode/${pin}`);
  const answer: unknown = await response.json();
  const place = readPath(answer, '0.PostOffice.0');
  if (isRecord(place)) return place;
  if (readPath(answer, '0.Status') === 'Error') return undefined;
  throw new Error('the directory of PIN codes gives no answer');
}

/** What the user has entered in the declaration. It is kept while they look at other pages. */
export interface Entered {
  Address?: string;
  Pincode?: string;
  payload?: Place;
  /** The user agrees unless this is false. */
  consent?: boolean;
}
