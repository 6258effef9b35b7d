/** The body of a page whose last child is a keypad: that stays in place, from edge to edge. */
export const keypadScreen = {
  stickyFooterIndex: 1,
  stickyFooterBackground: 'black1',
  horizontalFooterPadding: 'zero',
  footerChildrenPaddingTop: '0b',
  footerChildrenPaddingBottom: '0b',
} as const;
