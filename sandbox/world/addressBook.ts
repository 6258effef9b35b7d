/** The numbers of people whom a browser offers to invite, written as people keep them. */
const people: Readonly<Record<string, readonly string[]>> = {
  'Aarav Mehta': ['+91 98200 11001'],
  'Ananya Iyer': ['098200-11002', '+91 98200 11002'],
  'Bank helpline': ['1800 200 1100'],
  'Diya Kapoor': ['98200 11003', '022 2645 1100'],
  'Farhan Sheikh': ['(+91) 98200-11004'],
  'Gas agency': [],
  'Ishaan Rao': ['98200 11005'],
  'Kavya Nair': ['+91 98200 11006'],
  'Landlord office': ['080 4112 3456'],
  'Meera Joshi': ['98200 11007'],
  'Neel Banerjee': ['98200 11008'],
  'Priya Menon': ['+91 98200 11009', '98200 11010'],
  'Rohan Gupta': ['98200 11011'],
  'Zoya Khan': ['98200 11012'],
};

/** The address book of a phone, which a browser lacks. */
export const addressBook = Object.entries(people).map(([name, numbers]) => ({
  id: name,
  name,
  phones: numbers.map((number) => ({ id: `${name} ${number}`, label: 'mobile', number })),
}));
