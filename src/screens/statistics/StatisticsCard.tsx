import {type ReactNode} from 'react';
import {View} from 'react-native';

import {statisticsStyles} from './statisticsStyles';

interface StatisticsCardProps {
  children: ReactNode;
  radius?: number;
  testID?: string;
}

export const StatisticsCard = ({children, radius = 12, testID}: StatisticsCardProps) => (
  <View style={[statisticsStyles.card, {borderRadius: radius}]} testID={testID}>
    {children}
  </View>
);
