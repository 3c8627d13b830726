import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppBarWithActionButton} from '../../../components/screen/AppBarWithActionButton';
import {AppBarWithSearch} from '../../../components/search/AppBarWithSearch';
import {matchesSearch} from '../../../components/search/matchesSearch';
import {SearchField} from '../../../components/search/SearchField';
import {SearchLayout} from '../../../components/search/SearchLayout';
import {Colors, Icon, Text} from '../../../uikit';

const sparePartNames = [
  'Bell',
  'Brake lever',
  'Brake pad',
  'Front fork',
  'Handlebar',
  'Kickstand',
  'Mudguard',
  'Rear light',
];

const SparePartNameList = ({filter}: {filter?: string}) => (
  <ScrollView tabIndex={0}>
    {sparePartNames
      .filter(part => matchesSearch(filter, part))
      .map(part => (
        <Text key={part} type="BodyMRegular" style={styles.part} testID="gallery.search.part">
          {part}
        </Text>
      ))}
  </ScrollView>
);

/** Shows two searchable lists: one below an app bar with a search field, and one inside a `SearchLayout`. */
export function SearchSection() {
  const [isBarSearching, setIsBarSearching] = useState(false);
  const [barText, setBarText] = useState<string>();
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState('');
  return (
    <View style={styles.page}>
      {isBarSearching ? (
        <AppBarWithSearch onCancelPress={() => setIsBarSearching(false)} onSearchInputChange={setBarText} />
      ) : (
        <AppBarWithActionButton
          heading="Parts"
          secondaryActionButtonIcon="search"
          onSecondaryActionButtonPress={() => setIsBarSearching(true)}
        />
      )}
      <View style={styles.half} testID="gallery.search.barList">
        <SparePartNameList filter={barText} />
      </View>
      <View style={styles.half} testID="gallery.search.layout">
        <SearchLayout
          isSearching={isSearching}
          hasSearchInput={text !== ''}
          hasSearchResults={sparePartNames.some(part => matchesSearch(text, part))}
          onSearchCancel={() => {
            setIsSearching(false);
            setText('');
          }}
          renderSearchInput={() => (
            <SearchField
              value={text}
              onChange={setText}
              onFocus={() => setIsSearching(true)}
              onClearPress={() => setText('')}
              placeholder="Search parts"
              alternativeInput={<Icon name="camera-filled" size={24} />}
            />
          )}
          renderSearchResults={() => <SparePartNameList filter={text} />}
          renderSearchNoResults={() => (
            <Text type="BodyMRegular" style={styles.part}>
              No such part
            </Text>
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor1},
  half: {flex: 1},
  part: {padding: 16},
});
