import {DrawerActions, useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Accent} from '../screen/Accent';
import {AppBarTransparent} from '../screen/AppBarTransparent';
import {Label} from '../screen/Label';
import type {ScreenTitleType} from '../screen/ScreenTitle';

interface ScannerAppBarProps {
  headingType: ScreenTitleType;
  /** How many vehicles were scanned in this visit. */
  count: number;
  countColor?: string;
}

/** The bar of a scanner that the menu opens. */
export function ScannerAppBar({headingType, count, countColor}: ScannerAppBarProps) {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['top']} style={styles.bar}>
      <AppBarTransparent
        accent={Accent.LIGHT}
        headingType={headingType}
        afterTitle={<Label value={count} backgroundColor={countColor} />}
        onActionButtonPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'}});
