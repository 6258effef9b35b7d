/** The outlines of the mascot, on a field of 100 by 100. */
export const mascot = {
  antenna: 'M66 26 76 13',
  head: 'M50 20C76 20 90 34 90 58S76 94 50 94 10 82 10 58 24 20 50 20Z',
  smile: 'M36 69c7 9 21 9 28 0',
} as const;
