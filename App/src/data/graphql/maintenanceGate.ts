import { ApolloLink } from '@apollo/client';
import { throwError } from 'rxjs';
import { ToldWhy } from '@/core/async';
import { isEligible, isUnderMaintenance, openMaintenanceSheet } from '@/data/maintenance/maintenance';
import { addresseeOf } from './tenant';

const doors = ['getAssetClassHomeLayout', 'getMandateLayout', 'getSearchLayout'];

/** Whether the operation opens a page through which the user enters the asset class. */
const isDoor = ({ operationName = '', variables }: ApolloLink.Operation) =>
  doors.includes(operationName) ||
  (operationName === 'fetchDynamicLayout' && JSON.stringify(variables).includes('RISK_PROFILE'));

/** Tells the user of a maintenance instead of opening the pages that it concerns. */
export const maintenanceGate = new ApolloLink((operation, forward) => {
  if (!isDoor(operation) || !isUnderMaintenance(addresseeOf(operation)) || !isEligible())
    return forward(operation);
  openMaintenanceSheet();
  return throwError(() => new ToldWhy(`${operation.operationName}: under maintenance`));
});
