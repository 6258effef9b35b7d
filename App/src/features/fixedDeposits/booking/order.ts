import type { Consent, DepositOrder } from '@/data/store/depositOrder';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';

/** What the user has decided so far. */
export const currentOrder = (): DepositOrder => store.getState().localState.buyFDForm;

/** Adds what a step of the booking has brought. Each field is replaced as a whole. */
export const addToOrder = (fields: Partial<DepositOrder>) => mergeField('localState', 'buyFDForm', fields);

/** The record of a declaration that the user accepts now. */
export const accepted = (): Consent => ({ value: true, timestamp: Date.now() });
