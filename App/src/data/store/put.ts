import { type RootState, store } from './store';

/** Writes fields of a slice: `put('user', { userId })`. */
export const put = <S extends keyof RootState, F extends keyof RootState[S]>(
  slice: S,
  fields: Pick<RootState[S], F>,
): void => store.write(slice, fields);

/** Lays fields over the record in a field: `mergeField('user', 'userInfo', { email })`. */
export const mergeField = <S extends keyof RootState, F extends keyof RootState[S]>(
  slice: S,
  field: F,
  fields: Partial<RootState[S][F]>,
): void => put(slice, { [field]: { ...store.getState()[slice][field], ...fields } } as Pick<RootState[S], F>);
