import { useState } from 'react';
import { SearchBarContent } from './SearchBarContent';
import { SearchModal } from './SearchModal';
import { useSearch } from './useSearch';

/** The search field with the page that it opens. */
export function SearchBar() {
  const [isSearching, setSearching] = useState(false);
  const { handleSearch } = useSearch();
  return (
    <>
      <SearchBarContent
        handleSearchPress={() => setSearching(true)}
        onSearchButtonPress={handleSearch}
      />
      <SearchModal visible={isSearching} onClose={() => setSearching(false)} />
    </>
  );
}
