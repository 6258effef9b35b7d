export const withdraw = {
  /** The last withdrawal of rupees that the server accepted; it still awaits the user's confirmation. */
  withdraw_uuid: '',
};
