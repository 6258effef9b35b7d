/** Reduces a typed or pasted name to what the issuer accepts: letters and spaces. */
export const onlyLetters = (typed: string) => typed.replace(/[^A-Za-z ]/g, '').trimStart();

/** The first name, and all that follows. */
export function splitName(name: string): [first: string, last: string] {
  const [first = '', ...others] = name.trim().split(/ +/);
  return [first, others.join(' ')];
}
