import { button, fed } from '@/core/nodes';
import { choice, pills, section, tile } from '../../parts';

const shares = { RELIANCE: 'Reliance', TCS: 'TCS', INFY: 'Infosys' };
export const shareWatchlist = section(
  'Watch a share',
  tile(
    pills(
      ...Object.entries(shares).map(([id, name]) =>
        choice(`account_watched.${id}.isSelected`, true, name, {
          name: 'handleWatchListClick',
          params: {
            id,
            actionType: 'ADD',
            stateIdentifier: 'account_watched',
            storeSymbolIdentifier: 'account_shares',
            buttonStateIdentifier: 'account_isWatchOff',
            stateToPayloadIdentifier: 'account_payload',
            symObj: { streamSym: `${id}_NSE` },
          },
        }),
      ),
    ),
    fed(
      'updateAttributes_main',
      button('Add to my watchlist', {
        name: 'handleShowToast',
        params: { toastType: 'positive', message: 'Added to your watchlist' },
      }),
      { mapper: { disabled: 'account_isWatchOff' } },
    ),
  ),
);

export const shareWatchlistState = {
  account_watched: {},
  account_shares: {},
  account_payload: {},
  account_isWatchOff: true,
};
