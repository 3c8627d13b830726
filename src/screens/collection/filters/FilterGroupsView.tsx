import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {Image, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import nothingFound from '../../../assets/images/nothing-found.png';
import {ButtonText} from '../../../components/buttons/ButtonText';
import {useFormattedError} from '../../../components/dialogs/useFormattedError';
import {RoundIcon} from '../../../components/RoundIcon';
import {Separator} from '../../../components/screen/Separator';
import {selectTaskAgeFilterOptions} from '../../../rdx/charger/selectors';
import {resetFiltersStateAction} from '../../../rdx/collection/filters/actions';
import {
  selectFilteredVehiclesCount,
  selectFilteredVehiclesTasksCount,
  selectFiltersError,
  selectIsFiltersAvailable,
  selectIsFiltersLoaded,
  selectIsFiltersLoading,
} from '../../../rdx/collection/filters/selectors';
import type {RootState} from '../../../rdx/rootState';
import {Colors, Spinner, Text} from '../../../uikit';
import {FilterGroups} from './FilterGroups';
import {TaskAvailabilityTimeFilter} from './TaskAvailabilityTimeFilter';

const intlIds = $tk.views.Filters;

function FilterLoadErrorView({error}: {error: Error}) {
  const dispatch = useDispatch();
  const {formatError} = useFormattedError();
  return (
    <View style={styles.message}>
      <RoundIcon iconName="alert" iconTint={Colors.white} iconBackgroundColor={Colors.bg.dangerPrimary} />
      <Text type="HeadingXS" style={styles.centred} intlId={intlIds.errorTitle} />
      <Text type="BodyMRegular" color={Colors.content.secondary} style={styles.centred} numberOfLines={5}>
        {formatError(error)}
      </Text>
      <Text type="BodyMRegular" style={styles.centred} intlId={intlIds.errorMessage} />
      <ButtonText
        variant="primary"
        intlId={intlIds.resetAndReload}
        style={styles.button}
        onPress={() => dispatch(resetFiltersStateAction())}
      />
    </View>
  );
}

/** Separate component, so that only this row re-renders when a poll changes the counts. */
function FilteredVehicleCountsRow() {
  const dispatch = useDispatch();
  const tasks = useSelector(selectFilteredVehiclesTasksCount);
  const vehicles = useSelector(selectFilteredVehiclesCount);
  return (
    <View style={styles.counts}>
      <View>
        <Text type="BodyLAccent" intlId={$tk.global.vehiclesTasksAmount} intlValues={{amount: tasks}} />
        <Text
          type="BodyMRegular"
          color={Colors.content.secondary}
          intlId={$tk.global.vehiclesAmount}
          intlValues={{amount: vehicles}}
        />
      </View>
      <ButtonText
        variant="primary"
        intlId={intlIds.reset}
        style={styles.button}
        onPress={() => dispatch(resetFiltersStateAction())}
      />
    </View>
  );
}

const selectIsWaitingForFilters = (state: RootState) =>
  selectIsFiltersLoading(state) && !selectIsFiltersAvailable(state);
const selectHasNoFilters = (state: RootState) => selectIsFiltersLoaded(state) && !selectIsFiltersAvailable(state);
const selectHasTaskAgeFilterOptions = (state: RootState) => Boolean(selectTaskAgeFilterOptions(state)?.length);

/** Panel with the filters for vehicles on the map. */
export function FilterGroupsView({isBottomSheetScrollable}: {isBottomSheetScrollable: boolean}) {
  const error = useSelector(selectFiltersError);
  const isWaiting = useSelector(selectIsWaitingForFilters);
  const isEmpty = useSelector(selectHasNoFilters);
  const hasTaskAges = useSelector(selectHasTaskAgeFilterOptions);
  if (error) return <FilterLoadErrorView error={error} />;
  if (isWaiting) {
    return (
      <View style={styles.message}>
        <Spinner size={36} />
        <Text type="BodyMRegular" intlId={intlIds.loading} />
      </View>
    );
  }
  if (isEmpty) {
    return (
      <View style={styles.message}>
        <Image source={nothingFound} style={styles.picture} />
        <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIds.placeholder} />
      </View>
    );
  }
  return (
    <View style={styles.panel}>
      <Text type="HeadingS" numberOfLines={1} style={styles.heading} intlId={intlIds.title} />
      <FilteredVehicleCountsRow />
      {hasTaskAges && (
        <>
          <Separator noPadding />
          <TaskAvailabilityTimeFilter />
        </>
      )}
      <Separator noPadding />
      <BottomSheetScrollView
        style={styles.scroll}
        scrollEnabled={isBottomSheetScrollable}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.groups}
      >
        <FilterGroups />
      </BottomSheetScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {flex: 1},
  message: {alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 24},
  centred: {textAlign: 'center'},
  picture: {width: 80, height: 80},
  scroll: {flex: 1},
  heading: {flexShrink: 0, marginHorizontal: 48, marginBottom: 16, textAlign: 'center'},
  counts: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingBottom: 8,
  },
  button: {minHeight: 48},
  groups: {paddingTop: 16, paddingBottom: 32, gap: 24},
});
