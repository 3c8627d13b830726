import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {ButtonText} from '../../../components/buttons/ButtonText';
import {BaseRowTextComponent} from '../../../components/rows/BaseRowTextComponent';
import {Footer} from '../../../components/screen/Footer';
import {ScreenTitleType} from '../../../components/screen/ScreenTitle';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectAllMissingSparePartsItemsMarkedToRemoved,
  selectMissingSparePartsItemsMarkedToRemoved,
  selectMissingSparePartsItemsToRemove,
  selectOpenMissingSparePartsReportListStatus,
  selectUpdateMissingSparePartsReportListStatus,
} from '../../../rdx/service/spareParts/selectors';
import {Button, CheckBox, Colors, Spinner, Text} from '../../../uikit';
import {BulkMissingSparePartsScreen} from './BulkMissingSparePartsScreen';
import {useSparePartsMultiScanVehiclesManager} from './useSparePartsMultiScanVehiclesManager';

const intlIds = $tk.views.RemoveSparePartsScreen;

function SparePartsToRemoveList({disabled}: {disabled: boolean}) {
  const dispatch = useDispatch();
  const items = useSelector(selectMissingSparePartsItemsToRemove);
  const marked = useSelector(selectMissingSparePartsItemsMarkedToRemoved);
  const areAllMarked = useSelector(selectAllMissingSparePartsItemsMarkedToRemoved);
  return (
    <>
      {items.length > 0 && (
        <>
          <ButtonText
            variant="primary"
            intlId={areAllMarked ? intlIds.resetAll : intlIds.selectAll}
            isEnabled={!disabled}
            onPress={() =>
              dispatch(
                areAllMarked
                  ? sparePartsActions.resetAllSparePartItemToRemove()
                  : sparePartsActions.selectAllSparePartItemToRemove(),
              )
            }
            style={styles.all}
          />
          <BottomSheetScrollView tabIndex={0} contentContainerStyle={styles.list}>
            {items.map(({item_id, item_tag, item_name, quantity}) => (
              <BaseRowTextComponent
                key={item_id}
                textPrimary={`${quantity} x ${item_tag}`}
                textSecondary={item_name}
                rightPart={
                  <CheckBox
                    accessibilityLabel={item_name}
                    value={marked.includes(item_id)}
                    disabled={disabled}
                    onValueChange={() => dispatch(sparePartsActions.toggleSparePartItemToRemove(item_id))}
                  />
                }
              />
            ))}
          </BottomSheetScrollView>
        </>
      )}
      <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.noticeMessage} style={styles.notice} />
    </>
  );
}

/** Lets the worker remove spare parts from the missing parts lists of all scanned vehicles. */
export function RemoveSparePartsScreen() {
  const dispatch = useDispatch();
  const manager = useSparePartsMultiScanVehiclesManager();
  const {isRequesting: areReportsLoading} = useSelector(selectOpenMissingSparePartsReportListStatus);
  const {isRequesting: isUpdating} = useSelector(selectUpdateMissingSparePartsReportListStatus);
  const items = useSelector(selectMissingSparePartsItemsToRemove);
  const marked = useSelector(selectMissingSparePartsItemsMarkedToRemoved);
  const {vehiclesCount: count} = manager;
  return (
    <BulkMissingSparePartsScreen
      manager={manager}
      headingType={ScreenTitleType.RemoveSpareParts}
      titleId={intlIds.title}
      scannerMessageId={intlIds.scannerMessage}
      successTitleId={intlIds.removeSparePartsSuccess}
    >
      <View style={styles.content}>
        {areReportsLoading ? (
          <View style={styles.loading}>
            <Spinner size={36} />
          </View>
        ) : (
          <SparePartsToRemoveList disabled={isUpdating} />
        )}
      </View>
      <Footer>
        <Button
          intlId={count > 0 ? intlIds.removeSpareParts : intlIds.removeSparePartsEmpty}
          intlValues={{count}}
          pending={isUpdating}
          // Wait for vehicles that are still being looked up, because the request wouldn't include them. Also require a
          // selected part: otherwise, nothing would change, but the worker would see a success message.
          disabled={manager.isVehicleScanInProgress || !items.some(({item_id}) => marked.includes(item_id))}
          onPress={() => {
            if (!isUpdating) dispatch(sparePartsActions.removeOpenMissingReports());
          }}
        />
      </Footer>
    </BulkMissingSparePartsScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  all: {alignSelf: 'flex-end', marginHorizontal: 24, marginVertical: 12},
  list: {paddingHorizontal: 24},
  notice: {paddingHorizontal: 24, paddingVertical: 12, textAlign: 'center'},
});
