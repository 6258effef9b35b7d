import { calculatedENV } from '@/core/config/settings';
import type { Option } from '@/design-system/fields/AutoComplete';
import type { ThemeName } from '@/design-system/frame/widget';

// biome-ignore format: a list reads best in rows
const STATES = [
  'Andaman and Nicobar Islands (UT)', 'Andhra Pradesh', 'Arunachal Pradesh', 'Assam', 'Bihar',
  'Chandigarh (UT)', 'Chhattisgarh', 'Dadra and Nagar Haveli and Daman & Diu (UT)', 'Goa', 'Gujarat',
  'Haryana', 'Himachal Pradesh', 'Jammu & Kashmir (UT)', 'Jharkhand', 'Kerala', 'Ladakh (UT)',
  'Lakshadweep (UT)', 'Madhya Pradesh', 'Manipur', 'Meghalaya', 'Mizoram', 'Nagaland', 'Odisha',
  'Puducherry (UT)', 'Punjab', 'Rajasthan', 'Sikkim', 'Tamil Nadu', 'Telangana',
  'The Government of NCT of Delhi (UT)', 'Tripura', 'Uttarakhand',
];

const POPULAR = [
  { label: 'West Bengal', value: 'West Bengal', picture: 'west_bengal' },
  { label: 'Uttar Pradesh', value: 'Uttar Pradesh', picture: 'uttar_pradesh' },
  { label: 'Karnataka', value: 'Karnataka', picture: 'karnataka' },
  // the backend knows it by this spelling
  { label: 'Maharashtra', value: 'Maharasthra', picture: 'maharashtra' },
];

/** The states of India to choose from. The popular ones have pictures, which depend on the theme. */
export function statesOf(theme: ThemeName): readonly Option[] {
  const ending = theme === 'light' ? '_light.png' : '.png';
  const address = (picture: string) => `${calculatedENV('ASSET_URL')}/assets/${picture}${ending}`;
  return [
    ...STATES.map((name) => ({ label: name, value: name })),
    ...POPULAR.map(({ picture, ...option }) => ({
      ...option,
      isPopular: true,
      image: address(picture),
      selectedImage: address(`${picture}_selected`),
    })),
  ];
}
