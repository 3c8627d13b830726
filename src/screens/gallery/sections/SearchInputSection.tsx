import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text, Toggle} from '../../../uikit';
import {SearchInput} from '../../../uikit/searchInput/SearchInput';
import {GallerySample} from '../GallerySample';

export function SearchInputSection() {
  const [reports, setReports] = useState<string[]>([]);
  const [isEditable, setIsEditable] = useState(true);
  const [ownedText, setOwnedText] = useState('Gedimino');
  const lastReportAt = useRef<number>(undefined);
  const report = (name: string) => (text?: string) => {
    const now = Date.now();
    const wait = now - (lastReportAt.current ?? now);
    lastReportAt.current = now;
    setReports(before => [...before, `${name}${text === undefined ? '' : ` "${text}"`} after ${wait} ms`]);
  };
  const labels = {
    clearButtonAccessibilityLabelIntlId: $tk.iconButtons.clearSearch,
    cancelButtonIntlId: $tk.actions.cancel,
  };
  return (
    <>
      <GallerySample title="SearchInput that keeps its text, and what it reports">
        <View style={styles.field}>
          <SearchInput
            {...labels}
            testID="gallery.searchInput"
            placeholderIntlId={$tk.iconButtons.search}
            editable={isEditable}
            onChangeText={report('onChangeText')}
            onSearch={report('onSearch')}
            onClear={report('onClear')}
            onCancel={report('onCancel')}
            onSubmitEditing={() => report('onSubmitEditing')()}
          />
        </View>
        <View style={styles.row}>
          <Toggle
            testID="gallery.searchInput.editable"
            accessibilityLabel="editable"
            value={isEditable}
            onValueChange={setIsEditable}
          />
          <Text>Editable</Text>
        </View>
        <View testID="gallery.searchInput.reports">
          {reports.map((line, index) => (
            <Text key={index} type="BodySRegular">
              {line}
            </Text>
          ))}
        </View>
      </GallerySample>
      <GallerySample title="SearchInput whose owner keeps the text">
        <View style={styles.field}>
          <SearchInput
            {...labels}
            testID="gallery.searchInput.owned"
            placeholderIntlId={$tk.iconButtons.search}
            value={ownedText}
            onChangeText={setOwnedText}
            onClear={() => setOwnedText('')}
            onCancel={() => setOwnedText('')}
          />
        </View>
      </GallerySample>
    </>
  );
}

const styles = StyleSheet.create({
  field: {paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.bg.neutralSecondary},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
