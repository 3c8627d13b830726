import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Accent} from '../../../components/screen/Accent';
import {AppBarTransparent} from '../../../components/screen/AppBarTransparent';
import type {ScreenTitleType} from '../../../components/screen/ScreenTitle';

/** Lies over a camera. */
export function WarehouseAppBar({headingType}: {headingType: ScreenTitleType}) {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['top']} style={styles.bar}>
      <AppBarTransparent
        accent={Accent.LIGHT}
        headingType={headingType}
        actionButtonIcon="arrow-left"
        onActionButtonPress={() => navigation.goBack()}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
