import type { AnyRecord } from '@/core/records';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';

/** Loads the reasons for a rating from which the user can choose. */
export const getNpsRatingReasons = () => fetchResponse({ url: clientApi('v1/rating_reasons') });

export const submitNpsRating = (rating: AnyRecord) =>
  fetchResponse({
    url: clientApi('v1/in_app_rating/create'),
    method: 'POST',
    headers: asUser,
    data: rating,
  });
