import {type ReactNode} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import {ButtonText} from '../buttons/ButtonText';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {ShadeOverlay} from './ShadeOverlay';

interface SearchLayoutProps {
  isSearching: boolean;
  /** True if the search field isn't empty. */
  hasSearchInput: boolean;
  hasSearchResults: boolean;
  onSearchCancel: () => void;
  renderSearchInput: () => ReactNode;
  renderSearchResults: () => ReactNode;
  renderSearchNoResults: () => ReactNode;
}

/** Search field with a list below it. Covers the whole parent view while the worker is searching. */
export function SearchLayout({
  isSearching,
  hasSearchInput,
  hasSearchResults,
  onSearchCancel,
  renderSearchInput,
  renderSearchResults,
  renderSearchNoResults,
}: SearchLayoutProps) {
  const cancel = () => {
    Keyboard.dismiss();
    onSearchCancel();
  };
  useDismissOnBackPress(isSearching && cancel);
  const input = renderSearchInput();
  const results = renderSearchResults();
  const noResults = renderSearchNoResults();
  return (
    <View collapsable={false} style={[styles.page, isSearching && styles.covering]}>
      <View style={[styles.top, isSearching && styles.separated]}>
        <View style={styles.input}>{input}</View>
        {isSearching && (
          <ButtonText variant="primary" intlId={$tk.global.cancel} onPress={cancel} style={styles.cancel} />
        )}
      </View>
      <View style={styles.list}>
        <ShadeOverlay isVisible={isSearching && !hasSearchInput} onPress={cancel}>
          {hasSearchInput && !hasSearchResults ? noResults : results}
        </ShadeOverlay>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor1},
  covering: {...StyleSheet.absoluteFill, zIndex: 100, elevation: 4},
  top: {flexDirection: 'row', alignItems: 'center', padding: 16},
  separated: {borderBottomWidth: 1, borderBottomColor: Colors.border.separator},
  input: {flex: 1},
  cancel: {marginLeft: 10, padding: 8},
  list: {flex: 1},
});
