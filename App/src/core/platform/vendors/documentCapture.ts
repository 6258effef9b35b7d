/** What the user is to photograph, one after the other. */
export interface CaptureSteps {
  captureDocument: { docType?: string; countryCode: string };
  captureFace?: { type: 'PHOTO' };
}
export interface CaptureRequest {
  sdkToken: string;
  flowSteps: CaptureSteps;
}

export class NoCapture extends Error {}

/**
 * Lets the user photograph a document, and answers with what the vendor's service makes of it. Until its SDK stands
 * behind it, results come from the developer's console, and no other build has any.
 */
export const documentCapture = (_request: CaptureRequest): Promise<object> =>
  __DEV__
    ? new Promise((captured) => Object.assign(globalThis, { handInDocument: captured }))
    : Promise.reject(new NoCapture('no SDK captures documents'));
