import {FlatList, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {BaseRowTextComponent} from '../../components/rows/BaseRowTextComponent';
import {
  getMechanicStatisticsMissingSparePartsAction,
  getMechanicStatisticsUsedSparePartsAction,
} from '../../rdx/statistics/mechanic/actions';
import {
  selectMissingSparePartsError,
  selectMissingSparePartsIsLoading,
  selectMissingSparePartsList,
  selectMissingSparePartsMechanic,
  selectUsedSparePartsError,
  selectUsedSparePartsIsLoading,
  selectUsedSparePartsList,
  selectUsedSparePartsMechanic,
} from '../../rdx/statistics/mechanic/selectors';
import {Colors} from '../../uikit';
import {MechanicRow} from './MechanicRow';
import {StatisticsDetailsLayout} from './StatisticsDetailsLayout';
import {StatitisticsDetailsHeader} from './StatitisticsDetailsHeader';
import {useRepairListLoader} from './useRepairListLoader';

const usedPartsScreenConfig = {
  titleIntlId: $tk.views.UsedSparePartsStatisticsScreen.title,
  request: getMechanicStatisticsUsedSparePartsAction.request,
  selectList: selectUsedSparePartsList,
  selectMechanic: selectUsedSparePartsMechanic,
  selectIsLoading: selectUsedSparePartsIsLoading,
  selectError: selectUsedSparePartsError,
};

const missingPartsScreenConfig: typeof usedPartsScreenConfig = {
  titleIntlId: $tk.views.MissingSparePartsStatisticsScreen.title,
  request: getMechanicStatisticsMissingSparePartsAction.request,
  selectList: selectMissingSparePartsList,
  selectMechanic: selectMissingSparePartsMechanic,
  selectIsLoading: selectMissingSparePartsIsLoading,
  selectError: selectMissingSparePartsError,
};

function SparePartsStatisticsScreen({kind}: {kind: typeof usedPartsScreenConfig}) {
  const {load, ...period} = useRepairListLoader(kind.request);
  const mechanic = useSelector(kind.selectMechanic);
  const parts = useSelector(kind.selectList);
  const isLoading = useSelector(kind.selectIsLoading);
  const error = useSelector(kind.selectError);
  return (
    <StatisticsDetailsLayout headingIntlId={kind.titleIntlId} load={load} isLoading={isLoading} error={error}>
      <FlatList
        data={parts}
        keyExtractor={({item_id}) => item_id}
        ListHeaderComponent={
          <View>
            <StatitisticsDetailsHeader {...period} />
            {mechanic && <MechanicRow mechanic={mechanic} />}
          </View>
        }
        renderItem={({item: {quantity, item_name, item_code}}) => (
          <BaseRowTextComponent
            textPrimary={`${quantity} x ${item_name}`}
            textSecondary={item_code}
            textSecondaryColor={Colors.content.secondary}
          />
        )}
        contentContainerStyle={styles.content}
      />
    </StatisticsDetailsLayout>
  );
}

export const UsedSparePartsStatisticsScreen = () => <SparePartsStatisticsScreen kind={usedPartsScreenConfig} />;
export const MissingSparePartsStatisticsScreen = () => <SparePartsStatisticsScreen kind={missingPartsScreenConfig} />;

const styles = StyleSheet.create({content: {paddingHorizontal: 24, paddingVertical: 12}});
