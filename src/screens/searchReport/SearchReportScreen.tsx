import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {navigateToCollectionMapScreen} from '../../app/navigation/navigateToCollectionMapScreen';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {AppScreen} from '../../components/screen/AppScreen';
import type {RootState} from '../../rdx/rootState';
import {
  clearCreateSearchReportStateAction,
  createSearchReportAsyncAction,
  dismissCreateSearchReportErrorAction,
  type SearchReportValues,
} from '../../rdx/searchReport/actions';
import {
  selectIsVehicleSearchReportCreated,
  selectIsVehicleSearchReportCreating,
  selectVehicleSearchReportCreateError,
} from '../../rdx/searchReport/selectors';
import {useSubmitOnce} from '../../utils/hooks/useSubmitOnce';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {SearchReportForm} from './SearchReportForm';

const texts = $tk.views.SearchReportScreen;

/** A map may lie in another stack than the screen from which the report was opened. */
const mapOpeners = {CollectionMapScreen: () => navigateToCollectionMapScreen()};

interface SearchReportSuccessMessageProps {
  isVisible: boolean;
  navigateTo: keyof typeof mapOpeners;
}

const SearchReportSuccessMessage = ({isVisible, navigateTo}: SearchReportSuccessMessageProps) => (
  <BottomModalWithButton
    isVisible={isVisible}
    iconName="check-strong"
    titleIntlId={texts.successMessage.title}
    descriptionIntlId={texts.successMessage.message}
    buttonPrimaryTitleIntl={$tk.actions.done}
    onButtonPrimaryPress={mapOpeners[navigateTo]}
  />
);

/** Logs that a lost vehicle was not found, or could not be reached. */
export function SearchReportScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {vehicleUuid, navigateTo} = useRoute<RouteProp<AppParamList, 'SearchReportScreen'>>().params;
  const isCreating = useSelector((state: RootState) => selectIsVehicleSearchReportCreating(state, vehicleUuid));
  const isCreated = useSelector((state: RootState) => selectIsVehicleSearchReportCreated(state, vehicleUuid));
  const error = useSelector((state: RootState) => selectVehicleSearchReportCreateError(state, vehicleUuid));
  const {submitOnce, allowAgain} = useSubmitOnce((values: SearchReportValues) =>
    dispatch(createSearchReportAsyncAction.request({...values, vehicle_uuid: vehicleUuid})),
  );
  useUnmount(() => dispatch(clearCreateSearchReportStateAction()));
  return (
    <View style={styles.screen}>
      <AppScreen
        headingIntlId={texts.title}
        actionButtonIcon="arrow-left"
        onActionButtonPress={() => navigation.goBack()}
      >
        <SearchReportForm isCreating={isCreating} onSubmit={submitOnce} />
      </AppScreen>
      <SearchReportSuccessMessage isVisible={isCreated} navigateTo={navigateTo} />
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => {
          allowAgain();
          dispatch(dismissCreateSearchReportErrorAction());
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
