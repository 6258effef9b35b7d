/** The countdown of the page that waits for a mandate. */
export const autoPayMandateTimer = {
  /** Seconds left, in spite of its name. */
  timeEllapsed: 0,
};
