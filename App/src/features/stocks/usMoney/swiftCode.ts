/** Bank, country and place, and for some a branch, which the receiving bank takes in capitals only. */
const SWIFT_CODE = /^[A-Za-z]{6}[A-Za-z\d]{2}(?:[A-Z\d]{3})?$/;

export const isSwiftCode = (text: string) => SWIFT_CODE.test(text);
