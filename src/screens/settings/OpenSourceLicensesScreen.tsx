import {useNavigation} from '@react-navigation/native';
import {FlatList, StyleSheet, View} from 'react-native';

import {AppScreen} from '../../components/screen/AppScreen';
import {Separator} from '../../components/screen/Separator';
import {Text} from '../../uikit';
import {type OpenSourceLibrary, openSourceLicenses} from './openSourceLicenses';

function LicenseRow({libraryName, version, license, repositoryDirectory, authorName}: OpenSourceLibrary) {
  const intlIds = $tk.views.OpenSourceLicensesScreen;
  const lines = [
    [intlIds.version, version],
    [intlIds.license, license],
    [intlIds.directory, repositoryDirectory],
    [intlIds.author, authorName],
  ] as const;
  return (
    <View style={styles.row}>
      <Text type="BodyLAccent">{libraryName}</Text>
      {lines.map(
        ([intlId, value]) => value && <Text key={intlId} type="BodyMRegular" intlId={intlId} intlValues={{value}} />,
      )}
    </View>
  );
}

export function OpenSourceLicensesScreen() {
  const navigation = useNavigation();
  return (
    <AppScreen headingIntlId={$tk.views.Profile.licenses} navigation={navigation}>
      <FlatList
        data={openSourceLicenses}
        keyExtractor={({libraryName, version}) => `${libraryName} ${version}`}
        renderItem={({item}) => <LicenseRow {...item} />}
        ItemSeparatorComponent={Separator}
        pagingEnabled
      />
    </AppScreen>
  );
}

const styles = StyleSheet.create({row: {paddingHorizontal: 24, paddingVertical: 12, gap: 2}});
