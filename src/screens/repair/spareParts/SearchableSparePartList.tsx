import {useState} from 'react';

import {SearchField} from '../../../components/search/SearchField';
import {SearchLayout} from '../../../components/search/SearchLayout';
import {useIntlMessage} from '../../../uikit';
import {useDebouncedState} from '../../../utils/hooks/useDebouncedState';
import {SearchNoResultsPlaceholder} from './SearchNoResultsPlaceholder';
import {SearchQRScanButton} from './SearchQRScanButton';
import {SparePartGroupedList, type SparePartGroupedListProps} from './SparePartGroupedList';
import type {ScanQRCodeFunction} from './useQRScannerOverlay';
import {useSearchValue} from './useSearchValue';

interface SearchableSparePartListProps extends Omit<SparePartGroupedListProps, 'textToHighlight'> {
  scanQRCode: ScanQRCodeFunction;
}

const SEARCH_DEBOUNCE_MS = 400;

export function SearchableSparePartList({
  scanQRCode,
  spareParts,
  isExpandedAll,
  ...listProps
}: SearchableSparePartListProps) {
  const placeholder = useIntlMessage($tk.views.SparePartsScreen.searchInputPlaceholder);
  const {value: text, setValue: setText, debouncedValue: searchValue} = useDebouncedState('', SEARCH_DEBOUNCE_MS);
  const [isSearching, setIsSearching] = useState(false);
  const found = useSearchValue({searchValue, spareParts});
  const scan = async () => {
    const code = await scanQRCode();
    if (!code) return;
    setIsSearching(true);
    setText(code);
  };
  return (
    <SearchLayout
      isSearching={isSearching}
      hasSearchInput={text !== ''}
      hasSearchResults={found.length > 0}
      onSearchCancel={() => {
        setText('');
        setIsSearching(false);
      }}
      renderSearchInput={() => (
        <SearchField
          value={text}
          placeholder={placeholder}
          onChange={setText}
          onFocus={() => setIsSearching(true)}
          onClearPress={() => setText('')}
          alternativeInput={<SearchQRScanButton onPress={scan} />}
        />
      )}
      renderSearchResults={() => (
        <SparePartGroupedList
          {...listProps}
          spareParts={found}
          textToHighlight={searchValue}
          isExpandedAll={isExpandedAll || searchValue !== ''}
        />
      )}
      renderSearchNoResults={() => <SearchNoResultsPlaceholder onQRScanPress={scan} />}
    />
  );
}
