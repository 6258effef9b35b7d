import type { Action } from '@/core/layout';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';

interface PickerParams {
  id?: string;
  /** With "ADD" the user picks one asset at a time. With "REMOVE" the assets that they deselect are removed. */
  actionType?: string;
  /**
   * Names of store entries: the assets that the list shows as selected, all assets with their data, whether the button
   * is off, and the symbols to send.
   */
  stateIdentifier?: string;
  storeSymbolIdentifier?: string;
  buttonStateIdentifier?: string;
  stateToPayloadIdentifier?: string;
  toastMessage?: unknown;
  shouldGoBack?: unknown;
  /** All other fields belong to the asset. */
  readonly [field: string]: unknown;
}
type Assets = Readonly<Record<string, AnyRecord>>;

const assetsIn = (key = '') => {
  const entry = entries()[key];
  return (isRecord(entry) ? entry : {}) as Assets;
};

/** Selects or deselects an asset in the list from which the user edits a watchlist. */
export const handleWatchListClick: Action<PickerParams> = ({ params }) => {
  const {
    id,
    actionType,
    stateIdentifier,
    storeSymbolIdentifier,
    buttonStateIdentifier,
    stateToPayloadIdentifier,
    toastMessage,
    shouldGoBack,
    ...fields
  } = params;
  if (!id) return;
  const isSelected = !assetsIn(storeSymbolIdentifier)[id]?.isSelected;
  const isSingle = actionType === 'ADD';
  const choose = (assets: Assets, own: AnyRecord = {}): Assets => {
    const others = Object.entries(assets).map(([key, asset]) => [
      key,
      isSingle && asset.isSelected ? { ...asset, isSelected: false } : asset,
    ]);
    return { ...Object.fromEntries(others), [id]: { ...assets[id], ...own, isSelected } };
  };

  const assets = choose(assetsIn(storeSymbolIdentifier), fields);
  const chosen = Object.values(assets).map((asset) => !!asset.isSelected);
  const isButtonOff = isSingle ? !chosen.includes(true) : !chosen.includes(false);
  const symbol = String(readPath(assets[id], 'symObj.streamSym') ?? '');
  const { [symbol]: _, ...kept } = isSingle ? {} : assetsIn(stateToPayloadIdentifier);
  const isSent = symbol && (isSingle ? isSelected : !isSelected);

  const updates = [
    [stateIdentifier, choose(assetsIn(stateIdentifier))],
    [storeSymbolIdentifier, assets],
    [buttonStateIdentifier, isButtonOff],
    [stateToPayloadIdentifier, isSent ? { ...kept, [symbol]: true } : kept],
  ];
  setEntries(Object.fromEntries(updates.filter(([key]) => key)));
};
