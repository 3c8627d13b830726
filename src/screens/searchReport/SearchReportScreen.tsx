import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {returnToMap} from '../../app/navigation/returnToMap';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {AppScreen} from '../../components/screen/AppScreen';
import type {RootState} from '../../rdx/rootState';
import {
  clearCreateSearchReportStateAction,
  createSearchReportAsyncAction,
  dismissCreateSearchReportErrorAction,
  type SearchReportFormValues,
} from '../../rdx/searchReport/actions';
import {
  selectIsVehicleSearchReportCreated,
  selectIsVehicleSearchReportCreating,
  selectVehicleSearchReportCreateError,
} from '../../rdx/searchReport/selectors';
import {useMountAndUnmount} from '../../utils/hooks/useMountAndUnmount';
import {SearchReportForm} from './SearchReportForm';

const intlIds = $tk.views.SearchReportScreen;

const SearchReportSuccessMessage = ({isVisible}: {isVisible: boolean}) => (
  <BottomModalWithButton
    isVisible={isVisible}
    iconName="check-strong"
    titleIntlId={intlIds.successMessage.title}
    descriptionIntlId={intlIds.successMessage.message}
    buttonPrimaryTitleIntl={$tk.actions.done}
    onButtonPrimaryPress={returnToMap}
  />
);

/** Lets the worker report that they couldn't find or reach a lost vehicle. */
export function SearchReportScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'SearchReportScreen'>>().params;
  const isCreating = useSelector((state: RootState) => selectIsVehicleSearchReportCreating(state, vehicleUuid));
  const isCreated = useSelector((state: RootState) => selectIsVehicleSearchReportCreated(state, vehicleUuid));
  const error = useSelector((state: RootState) => selectVehicleSearchReportCreateError(state, vehicleUuid));
  const submit = (values: SearchReportFormValues) => {
    if (isCreating || isCreated || error) return;
    dispatch(createSearchReportAsyncAction.request({...values, vehicle_uuid: vehicleUuid}));
  };
  useMountAndUnmount(() => dispatch(clearCreateSearchReportStateAction()));
  return (
    <View style={styles.screen}>
      <AppScreen
        headingIntlId={intlIds.title}
        actionButtonIcon="arrow-left"
        onActionButtonPress={() => navigation.goBack()}
      >
        <SearchReportForm isCreating={isCreating} onSubmit={submit} />
      </AppScreen>
      <SearchReportSuccessMessage isVisible={isCreated} />
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissCreateSearchReportErrorAction())} />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
