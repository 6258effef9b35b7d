import { crypto, funds, query, subscription, superApp } from './operation';

export const GET_ADJUST_APP_TOKEN = query('fetchAdjustAppToken', { params: 'JSON!' });
export const GET_ASSET_CLASS_STATUS_DATA = query('getAssetClassStatusDataV2');
export const GET_ENCRYPTED_UUID = funds.query('getEncryptedUuid', { uuid: 'String', tenant: 'String' });
export const GET_HOME_INITIAL_LOAD_DATA = crypto.query('getHomeInitialLoadData', { params: 'JSON' });
export const GET_USER_UNIFICATION_INTIAL_DATA = query('getUserUnificationInitialData', { params: 'JSON' });
export const GET_USER_USECASE_DATA = crypto.query('getUserUsecaseData', { params: 'JSON' });

export const UPDATE_ADJUST_DATA = superApp.mutation('updateAdjustAttributionData', { params: 'JSON!' });

export const SUBSCRIBE_TO_USERS_TABLE = subscription('SubscribeToUsersTable', { userId: 'String!' });
export const SUBSCRIBE_TO_USERS_USECASE_TABLE = subscription('SubscribeToUsersUseCaseCaseTable', {
  userId: 'String!',
});
