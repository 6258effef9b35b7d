/** The word with only its first letter in capitals: "APPROVED" becomes "Approved". */
export function capitalise(word: unknown): string {
  const text = String(word);
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}
