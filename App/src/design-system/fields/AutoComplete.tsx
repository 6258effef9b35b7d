/*
 * Shows a searchable list of options in a bottom sheet, with a submit button below. The outer
 * component passes visibility and closing to the sheet, and the inner one filters the options by
 * the typed text and splits the matches into popular ones and the rest. Only the typed text is
 * state here. A press on an option goes to the owner through `onSelect`, and the mark moves when a
 * new `selectedValue` comes back.
 */
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { equalShare } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Hr } from '@/design-system/basics/Hr';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { Rows } from '@/design-system/screens/Rows';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { space } from '@/design-system/theme/spacing';
import { Choice } from './Choice';
import { Input } from './Input';
import { PopularOptions } from './PopularOptions';

export interface Option {
  /**
   * Searched by the filter and used as the React key in the list, so two options outside the
   * popular group must not share a label.
   */
  label: string;
  /**
   * Not read in this component; it travels back to the owner inside the option.
   */
  value?: unknown;
  /** Shows the option above the list, with its picture. */
  isPopular?: boolean;
  image?: string;
  /** The picture while the option is chosen. */
  selectedImage?: string;
}

export interface AutoCompleteProps {
  /** Heading of the sheet. */
  label: string;
  subTitle?: string;
  options: readonly Option[];
  popularLabel?: string;
  listLabel?: string;
  /** Adds a search field with this placeholder. */
  searchPlaceholder?: string;
  /** The choice, which the owner keeps. */
  selectedValue?: Option;
  /**
   * Gets the whole option, not just its `value`. Nothing here closes the sheet after a choice.
   */
  onSelect?: (option: Option) => unknown;
  /**
   * Called without the choice, because the owner already holds it as `selectedValue`.
   */
  onSubmit?: () => unknown;
  /** Its owner shows and hides the sheet. */
  isVisible: boolean;
  onClose: () => void;
}

/** A sheet with a long list of options, the popular ones first. */
export const AutoComplete = widget<AutoCompleteProps>(
  'AutoComplete',
  { required: ['options', 'label', 'isVisible', 'onClose'] },
  ({ isVisible, onClose, isLoading, ...props }) => (
    <BottomSheet isVisible={isVisible} onClose={onClose} accessibilityLabel={props.label}>
      <Options {...props} isLoading={isLoading} />
    </BottomSheet>
  ),
);

/**
 * Visibility and closing stay with the sheet around the content, so the content can neither read
 * nor change them.
 */
type OptionsProps = Omit<AutoCompleteProps, 'isVisible' | 'onClose'> & { isLoading?: boolean };

function Options({ label, options, selectedValue, listLabel = 'List 0f states', ...props }: OptionsProps) {
  const { height } = useWindowDimensions();
  const [typed, type] = useState('');
  // Spaces around the text and its case do not count: " Kar " becomes "kar" and finds "Karnataka".
  // An empty field gives an empty string, which each label includes, so the full list shows.
  const wanted = typed.trim().toLowerCase();
  const found = options.filter((option) => option.label.toLowerCase().includes(wanted));
  const popular = found.filter(({ isPopular }) => isPopular);
  // Both groups come from `found`, so the search narrows them together. If all matches are
  // popular, this one is empty, but "No result found" stays away because it depends on `found`.
  const others = found.filter(({ isPopular }) => !isPopular);
  // The chosen option is recognised by what `equalShare` hands back: it must be this very option
  // object. The list and the popular options share this test, so both mark the choice by the same
  // rule.
  const isChosen = (option: Option) => equalShare(option, selectedValue) === option;
  const choose = (option: Option) => props.onSelect?.(option);
  // Can change with each key typed, as it looks at the matches and not at all options. The list
  // then changes height too: in a window 900 high it gets 180 beside popular options and 300
  // without them.
  const hasPopular = popular.length > 0;
  // Submit stays disabled until the owner passes a `selectedValue`. A search that hides the chosen
  // option does not clear it, so submitting remains possible.
  return (
    <View style={{ gap: space(6) }}>
      <View style={{ gap: space(1) }}>
        <Text variant="header3" weight={800}>
          {label}
        </Text>
        {!!props.subTitle && (
          <Text variant="value4" color="grey12">
            {props.subTitle}
          </Text>
        )}
      </View>
      {!!props.searchPlaceholder && (
        <Input value={typed} placeholder={props.searchPlaceholder} onChange={type} />
      )}
      {hasPopular && (
        <View style={{ gap: space(4) }}>
          {!!props.popularLabel && (
            <Text variant="title2" weight={700}>
              {props.popularLabel}
            </Text>
          )}
          <PopularOptions options={popular} isChosen={isChosen} onSelect={choose} />
        </View>
      )}
      <View>
        <Text variant="title2" weight={700}>
          {listLabel}
        </Text>
        <Hr mt="xs" color="black01" />
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={{ height: height / (hasPopular ? 5 : 3) }}
        >
          {found.length > 0 ? (
            <Rows>
              {others.map((option) => (
                <Choice
                  key={option.label}
                  role="radio"
                  isSelected={isChosen(option)}
                  onClick={() => choose(option)}
                  style={{ minHeight: 44, justifyContent: 'center' }}
                >
                  <Text variant="value4" color={isChosen(option) ? 'green11' : 'grey12'}>
                    {option.label}
                  </Text>
                </Choice>
              ))}
            </Rows>
          ) : (
            <View style={{ alignItems: 'center', gap: space(2), paddingTop: space(4) }}>
              <Image
                src={`${calculatedENV('ASSET_URL')}/assets/no_state_found.png`}
                alt="no found"
                width={hasPopular ? '20%' : '30%'}
              />
              <Text variant="header4" weight={700}>
                No result found
              </Text>
            </View>
          )}
        </ScrollView>
      </View>
      <Button
        title="Submit"
        isButtonFluid
        disabled={!selectedValue}
        isLoading={props.isLoading}
        onClick={() => props.onSubmit?.()}
      />
    </View>
  );
}
