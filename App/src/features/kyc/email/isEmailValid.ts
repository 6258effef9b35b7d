/** Whether a text can be an email address. */
export function isEmailValid(text: string): boolean {
  const [name = '', domain = '', ...more] = text.split('@');
  return (
    more.length === 0 &&
    /^[\w.!#$%&'*+\-/=?^{|}~`]+$/.test(name) &&
    !/^\.|\.$/.test(name) &&
    /^\w+(?:[-.]\w+)*$/.test(domain) &&
    domain.includes('.')
  );
}
