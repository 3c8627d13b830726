import {useNavigation} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {ScreenMenuItem} from '../../components/rows/ScreenMenuItem';
import {AppScreen} from '../../components/screen/AppScreen';
import {selectIsStatisticsEnabled} from '../../rdx/charger/selectors';
import {ChargerStatisticsIllustration, RepairStatisticsIllustration} from './illustrations';

const intlIds = $tk.views.StatisticsStartScreen;
const ids = $tid.screens.StatisticsStartScreen;

/** Lets workers choose between task statistics and repair statistics. */
export function StatisticsStartScreen() {
  const navigation = useNavigation();
  const isStatisticsEnabled = useSelector(selectIsStatisticsEnabled);
  return (
    <AppScreen navigation={navigation} headingIntlId={intlIds.title}>
      <ScrollView contentContainerStyle={styles.cards} testID={ids.view}>
        {isStatisticsEnabled && (
          <ScreenMenuItem
            titleIntlId={intlIds.chargerStatisticsTitle}
            descriptionIntlId={intlIds.chargerStatisticsDescription}
            illustration={<ChargerStatisticsIllustration />}
            onPress={() => navigation.navigate('CityStatisticsScreen', {})}
            testID={ids.chargerStatisticsButton}
          />
        )}
        <ScreenMenuItem
          titleIntlId={intlIds.repairStatisticsTitle}
          descriptionIntlId={intlIds.repairStatisticsDescription}
          illustration={<RepairStatisticsIllustration />}
          onPress={() => navigation.navigate('RepairStatisticsScreen', {})}
          testID={ids.repairStatisticsButton}
        />
      </ScrollView>
    </AppScreen>
  );
}

const styles = StyleSheet.create({cards: {gap: 12, paddingHorizontal: 24, paddingVertical: 12}});
