import {useFocusEffect} from '@react-navigation/native';
import {useEffect, useReducer} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {formatRelativeTime, getRelativeTimeIntervalUpdate} from '../../utils/formatRelativeTime';

/** Shows how long ago the worker was last active, and keeps the text up to date. */
export function LastActionLabel({lastActionTimestamp}: {lastActionTimestamp: number}) {
  const intl = useIntl();
  const moment = lastActionTimestamp * 1000;
  const refreshPeriodMs = getRelativeTimeIntervalUpdate(moment);
  const [, rerender] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    const timer = setInterval(rerender, refreshPeriodMs);
    return () => clearInterval(timer);
  }, [refreshPeriodMs]);
  useFocusEffect(rerender);

  return (
    <View style={styles.badge}>
      <Text
        type="BodySAccent"
        color={Colors.content.secondary}
        intlId={$tk.views.StatisticsScreen.lastActionLabel}
        intlValues={{date: formatRelativeTime(intl, moment)}}
        testID={$tid.components.CityStatisticsChargerPerformance.lastAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: Colors.bg.neutralSecondary,
  },
});
