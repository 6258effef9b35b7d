/** The last withdrawal of rupees that the server accepted, while it awaits the user's confirmation. */
export const withdraw = {
  withdraw_uuid: '',
  /** What the server was told: the field may show another amount by now. */
  amount: 0,
  /** The user has confirmed a withdrawal, and the first page of its check is about to open. */
  isStarting: false,
};
