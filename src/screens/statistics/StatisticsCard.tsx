import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';

export const STATISTICS_CARD_PADDING = 12;

interface StatisticsCardProps {
  children: ReactNode;
  radius?: number;
  testID?: string;
}

export const StatisticsCard = ({children, radius = 12, testID}: StatisticsCardProps) => (
  <View style={[cardStyle, {borderRadius: radius}]} testID={testID}>
    {children}
  </View>
);

const {card: cardStyle} = StyleSheet.create({
  card: {
    gap: 12,
    padding: STATISTICS_CARD_PADDING,
    marginHorizontal: 24,
    borderRadius: 12,
    backgroundColor: Colors.layer.floor1,
  },
});

export {cardStyle};
