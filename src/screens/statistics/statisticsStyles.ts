import {StyleSheet} from 'react-native';

import {Colors} from '../../uikit';

export const statisticsStyles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  content: {gap: 12, paddingBottom: 24},
  title: {marginHorizontal: 24, marginTop: 12},
});
