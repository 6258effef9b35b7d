/*
 * Draws the top of the contacts page, either as a title with a search icon or as a text field with
 * a Cancel button. It does not hold the search text itself: the `search` prop selects the form,
 * where `undefined` means closed and an empty string means open with nothing typed. Opening,
 * typing and cancelling all go through `onSearch` to the owner of that value.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { useDebounce } from '@/core/react/useDebounce';
import { logService } from '@/core/telemetry/log';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { SearchInput } from '@/design-system/fields/SearchInput';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { space } from '@/design-system/theme/spacing';

interface SearchProps {
  /** The text to search for; `undefined` while the search field is closed. */
  search: string | undefined;
  /**
   * Called without an argument, it closes the field.
   */
  onSearch: (text?: string) => void;
}

/** Whether the text is long enough to search for: a shorter one would match too many contacts. */
export const isSearched = (text = ''): boolean => text.trim().length > 2;

function SearchField({ search = '', onSearch }: SearchProps) {
  // The event waits until the trimmed text has stayed the same for 500 ms, so typing `ashok`
  // without a pause logs one search and not one for each longer piece of it.
  const searchValue = useDebounce(search.trim(), 500);
  useEffect(() => {
    if (isSearched(searchValue)) logService({ name: 'Contacts Searched', allProperties: { searchValue } });
  }, [searchValue]);
  // Drops whatever a press handler passes, since an argument would become the new search text.
  const end = () => onSearch();
  return (
    <>
      <BackGuard onBackHandler={end} />
      <View style={{ flex: 1 }}>
        <SearchInput value={search} placeholder="Search contacts by name" autoFocus onChange={onSearch} />
      </View>
      <Pills label="Cancel" variant="ghost" onClick={end} />
    </>
  );
}

/** The header of the page with contacts. While the user searches, a text field replaces it. */
export function InviteHeader({ isList, search, onSearch }: SearchProps & { isList: boolean }) {
  const open = () => {
    logService({ name: 'Contacts Search Clicked' });
    onSearch('');
  };
  const isOpen = search !== undefined;
  return (
    <BackgroundGrid isFluid>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: space(18),
          paddingLeft: isOpen ? space(4) : 0,
          paddingRight: isOpen ? 0 : space(4),
        }}
      >
        {isOpen ? (
          <SearchField search={search} onSearch={onSearch} />
        ) : (
          <>
            <View style={{ flex: 1 }}>
              <PageHeader title="Invite Contact" onBack={goBack} />
            </View>
            {isList && <Icon name="search_white" isPadding accessibilityLabel="Search" onClick={open} />}
          </>
        )}
      </View>
    </BackgroundGrid>
  );
}
