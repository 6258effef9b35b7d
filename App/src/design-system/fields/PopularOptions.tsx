import { ScrollView } from 'react-native';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { paddings, space } from '@/design-system/theme/spacing';
import type { Option } from './AutoComplete';
import { Choice } from './Choice';

interface PopularOptionsProps {
  options: readonly Option[];
  isChosen: (option: Option) => boolean;
  onSelect: (option: Option) => unknown;
}

/** The list runs to the edges of its sheet, so that nothing looks cut off. */
const EDGE = paddings.card.lg;

/** Options with a picture each, side by side. */
export const PopularOptions = ({ options, isChosen, onSelect }: PopularOptionsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    {...mouseDrag}
    style={{ marginHorizontal: -EDGE }}
    contentContainerStyle={{ gap: space(6), paddingHorizontal: EDGE }}
  >
    {options.map((option) => {
      const { label, image, selectedImage } = option;
      const isSelected = isChosen(option);
      return (
        <Choice
          key={label}
          role="radio"
          isSelected={isSelected}
          accessibilityLabel={label}
          onClick={() => onSelect(option)}
          style={{ alignItems: 'center', gap: space(1) }}
        >
          {!!image && <Image src={(isSelected && selectedImage) || image} width={60} />}
          <Text variant="tag" weight={800} color={isSelected ? 'green11' : 'white'}>
            {label}
          </Text>
        </Choice>
      );
    })}
  </ScrollView>
);
