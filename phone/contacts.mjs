/** The phone's address book. The user first refuses access to it, and later allows it in the settings. */
export function createContacts() {
  const answers = [{ canAskAgain: true }, { canAskAgain: false }];
  const people = [
    { id: '1', fullName: 'Ananya Iyer', phones: [{ id: '11', label: 'mobile', number: '+91 98200 11002' }] },
    { id: '2', fullName: 'Gas agency', phones: [] },
    { id: '3', fullName: null, phones: [{ id: '12', number: '098200-11005' }] },
  ];
  const Contact = Object.assign(class {}, { getAllDetails: async () => people });
  return {
    Contact,
    ContactNext: Contact,
    Container: undefined,
    Group: undefined,
    requestPermissionsAsync: async () => ({ granted: !answers.length, ...answers.shift() }),
  };
}
