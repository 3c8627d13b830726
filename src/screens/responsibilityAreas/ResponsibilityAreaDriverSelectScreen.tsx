import {type RouteProp, useFocusEffect, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppBarWithActionButton} from '../../components/screen/AppBarWithActionButton';
import {AppScreen} from '../../components/screen/AppScreen';
import {AppBarWithSearch} from '../../components/search/AppBarWithSearch';
import {dismissGetDriversErrorAction, getDriversAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {
  selectAreaById,
  selectAreDriversLoaded,
  selectDriversError,
  selectDriversList,
  selectIsDriversLoading,
} from '../../rdx/responsibilityAreas/selectors';
import type {RootState} from '../../rdx/rootState';
import {DriversList} from './DriversList';

/** Lets the worker select a driver for an area. This is the first step of assigning a driver. */
export function ResponsibilityAreaDriverSelectScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {areaId} = useRoute<RouteProp<AppParamList, 'ResponsibilityAreaDriverSelectScreen'>>().params;
  const area = useSelector((state: RootState) => selectAreaById(state, areaId));
  const drivers = useSelector(selectDriversList);
  const isLoading = useSelector(selectIsDriversLoading);
  const isLoaded = useSelector(selectAreDriversLoaded);
  const error = useSelector(selectDriversError);
  const [isSearching, setIsSearching] = useState(false);
  const [searchValue, setSearchValue] = useState<string>();

  useFocusEffect(
    useCallback(() => {
      setIsSearching(false);
      setSearchValue(undefined);
      dispatch(getDriversAsyncAction.request());
    }, [dispatch]),
  );

  const appBar = isSearching ? (
    <AppBarWithSearch onCancelPress={() => setIsSearching(false)} onSearchInputChange={setSearchValue} />
  ) : (
    <AppBarWithActionButton
      headingIntlId={$tk.views.ResponsibilityAreaDriverSelectScreen.screenTitle}
      subheading={area?.name}
      actionButtonIcon="arrow-left"
      onActionButtonPress={navigation.goBack}
      secondaryActionButtonIcon="search"
      onSecondaryActionButtonPress={() => setIsSearching(true)}
    />
  );
  return (
    <AppScreen appBar={appBar}>
      {/* The loading overlay covers only this view, so the back button stays usable. */}
      <View style={styles.content}>
        {isLoaded && (
          <DriversList
            data={drivers}
            searchValue={searchValue}
            onDriverPress={driverId =>
              navigation.navigate('ResponsibilityAreaScheduleCreateScreen', {areaId, driverId})
            }
          />
        )}
        {isLoading && drivers.length === 0 && <LoadingOverlay />}
      </View>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissGetDriversErrorAction())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
