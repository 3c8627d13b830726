import {StyleSheet} from 'react-native';

import {Colors} from '../../uikit';

export const STATISTICS_CARD_PADDING = 12;

export const statisticsStyles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  content: {gap: 12, paddingBottom: 24},
  title: {marginHorizontal: 24, marginTop: 12},
  card: {
    gap: 12,
    padding: STATISTICS_CARD_PADDING,
    marginHorizontal: 24,
    borderRadius: 12,
    backgroundColor: Colors.layer.floor1,
  },
});
