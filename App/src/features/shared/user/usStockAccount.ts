import { bands, experiences, labelOf, risks } from '@/content/options/choices';
import { calculatedENV } from '@/core/config/settings';
import { type AnyRecord, isRecord } from '@/core/records';
import { forThisUser } from '@/data/graphql/ask';
import { Refused } from '@/data/graphql/outcomes';
import { isSuccess } from '@/data/rest/envelope';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { asUser } from '@/data/rest/tokenHeaders';
import { put } from '@/data/store/put';
import { type UsStockKyc, usStockKyc } from '@/data/store/usStockKyc';

const subject = { businessIdentifier: 'us_stocks', identityDataType: 'text_collector' };

/** Sends a request to the service for the broker of US stocks. It rejects with `Refused` when the service refuses. */
export async function askBroker(method: 'GET' | 'POST', path: string, more: object = {}): Promise<AnyRecord> {
  const url = `${calculatedENV('OV_US_STOCKS_CLIENT_API_URL')}/us-stocks/api/v1/${path}`;
  const call = { url, method, headers: asUser, params: subject, data: { ...subject, ...more } };
  const answer = await forThisUser()(fetchResponse(call));
  if (!isSuccess(answer)) throw new Refused(answer.msg ?? '', answer);
  return isRecord(answer.data) ? answer.data : {};
}

/** The user's answers to the questions of the broker, as the forms show them. */
function readAnswers(known: AnyRecord) {
  const text = (field: string) => String(known[field] ?? '');
  /** "Yes" or "No", or an empty text if the user has not answered yet. */
  const yesOrNo = (field: string) => (known[field] !== undefined ? (known[field] ? 'Yes' : 'No') : '');
  return {
    gender: text('gender'),
    maritalStatus: text('maritalStatus'),
    address1: text('address1'),
    address2: text('address2'),
    postalCode: text('postalCode'),
    state: text('state'),
    city: text('city'),
    employmentStatus: text('employmentStatusFrontend'),
    employmentCompany: text('employmentCompany'),
    employmentType: text('employmentTypeFrontend'),
    employmentPosition: text('employmentPositionFrontend'),
    investmentObjectives: text('investmentObjectivesFrontend'),
    investmentExperience: labelOf(experiences, known.investmentExperience),
    riskTolerance: labelOf(risks, known.riskTolerance),
    annualIncome: labelOf(bands, known.annualIncome),
    networthLiquid: labelOf(bands, known.networthLiquid),
    networthTotal: labelOf(bands, known.networthTotal),
    politicalExposed: yesOrNo('politicallyExposedNames'),
    politicallyExposedNames: text('politicallyExposedNames'),
    director: yesOrNo('directorOf'),
    directorOf: text('directorOf'),
    firm: yesOrNo('isBroker'),
    termsOfUse: known.termsOfUse === true,
    signedBy: text('signedBy'),
    tradingAccountNo: text('tradingAccountNo'),
    customerInfo: text('customerInfo'),
    errorMessage: text('errorMessage'),
  };
}

let newest = 0;

/** Loads the user's account at the broker of US stocks, with the state of its identity check. */
export async function loadUsStockAccount(): Promise<UsStockKyc> {
  const turn = ++newest;
  const known = await askBroker('GET', 'get_user_details');
  const kycStatus = (known.kycStatus ?? 'NOT_STARTED') as UsStockKyc['kycStatus'];
  const kycData = {
    ...usStockKyc.kycData,
    ...readAnswers(known),
    kycStatus,
    isUsStockKYCDone: kycStatus === 'PASS',
    // the answers must not change while the broker checks them
    isEditable: kycStatus !== 'PASS' && kycStatus !== 'PROCESSING',
  };
  // an answer that comes late must not undo what the user has saved meanwhile
  if (turn === newest) put('usStockKyc', { kycData });
  return kycData;
}
