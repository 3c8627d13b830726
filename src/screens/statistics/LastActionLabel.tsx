import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {formatRelativeTime, getRelativeTimeIntervalUpdate} from '../../utils/formatRelativeTime';

/** Shows how long ago the worker was last active, and keeps the text up to date. */
export function LastActionLabel({lastActionTimestamp}: {lastActionTimestamp: number}) {
  const intl = useIntl();
  const moment = lastActionTimestamp * 1000;
  const [now, setNow] = useState(Date.now);
  const [refreshPeriod, setRefreshPeriod] = useState(() => getRelativeTimeIntervalUpdate(moment));

  useEffect(() => {
    const timer = setInterval(() => {
      setRefreshPeriod(getRelativeTimeIntervalUpdate(moment));
      setNow(Date.now());
    }, refreshPeriod);
    return () => clearInterval(timer);
  }, [moment, refreshPeriod]);
  useFocusEffect(useCallback(() => setNow(Date.now()), []));

  return (
    <View style={styles.badge}>
      <Text
        type="BodySAccent"
        color={Colors.content.secondary}
        intlId={$tk.views.StatisticsScreen.lastActionLabel}
        intlValues={{date: formatRelativeTime(intl, moment, now)}}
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
