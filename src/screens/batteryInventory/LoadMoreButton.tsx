import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {ButtonText} from '../../components/buttons/ButtonText';
import {loadMoreBatteryInventoryReportsAsyncAction} from '../../rdx/batteryInventory/reports/actions';
import {
  selectBatteryInventoryReportsIsLoadMoreAvailable,
  selectBatteryInventoryReportsLoadError,
  selectIsBatteryInventoryReportsLoading,
} from '../../rdx/batteryInventory/reports/selectors';

export function LoadMoreButton() {
  const dispatch = useDispatch();
  const {bottom} = useSafeAreaInsets();
  const isAvailable = useSelector(selectBatteryInventoryReportsIsLoadMoreAvailable);
  const isLoading = useSelector(selectIsBatteryInventoryReportsLoading);
  const error = useSelector(selectBatteryInventoryReportsLoadError);
  if (!isAvailable) return null;
  return (
    <ButtonText
      variant="primary"
      intlId={$tk.actions.loadMore}
      isEnabled={!isLoading && !error}
      onPress={() => dispatch(loadMoreBatteryInventoryReportsAsyncAction.request())}
      style={[styles.button, {marginBottom: bottom}]}
    />
  );
}

const styles = StyleSheet.create({button: {padding: 16}});
