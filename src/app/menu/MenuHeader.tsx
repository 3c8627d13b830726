import {DrawerActions, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {ButtonIcon} from '../../components/buttons/ButtonIcon';
import {getProfileFullName} from '../../rdx/profile/selectors';
import {Text} from '../../uikit';

export function MenuHeader() {
  const navigation = useNavigation();
  const {top} = useSafeAreaInsets();
  const fullName = useSelector(getProfileFullName);
  return (
    <View style={[styles.header, {paddingTop: top + 8}]}>
      <ButtonIcon iconName="close" noShadow onPress={() => navigation.dispatch(DrawerActions.closeDrawer())} />
      <Text
        type="HeadingS"
        numberOfLines={1}
        ellipsizeMode="middle"
        style={styles.name}
        testID={$tid.components.MenuView.chargerName}
      >
        {fullName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingBottom: 12},
  name: {flex: 1},
});
