/**
 * The function, which makes the same of a text only once. Its texts come from layouts: a small vocabulary, but not
 * ours to bound, so it forgets all of them when it holds too many.
 */
export function remembered<T>(make: (text: string) => T, most: number): (text: string) => T {
  const made = new Map<string, T>();
  return (text) => {
    const known = made.get(text);
    if (known !== undefined || made.has(text)) return known as T;
    const result = make(text);
    if (made.size >= most) made.clear();
    made.set(text, result);
    return result;
  };
}
