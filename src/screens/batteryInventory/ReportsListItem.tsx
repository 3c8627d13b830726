import {memo} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Separator} from '../../components/screen/Separator';
import {
  selectIsPickupReportModerationAllowed,
  selectIsReturnReportModerationAllowed,
} from '../../rdx/batteryInventory/reports/selectors';
import {type BatteryInventoryReportListItem, ReportType} from '../../rdx/batteryInventory/reports/types';
import type {RootState} from '../../rdx/rootState';
import {ReportActions} from './ReportActions';
import {ReportTile} from './ReportTile';
import {ReturnButton} from './TileButton';

export interface ReportsListItemHandlers {
  onReturnPress: (pickupReportId: number) => void;
  onReportPress: (report: {id: number; type: ReportType; photoIndex?: number; hasReturnReport?: boolean}) => void;
  onEditPress: (reportId: number, reportType: ReportType) => void;
  onConfirmPress: (reportId: number, reportType: ReportType) => void;
}

interface ReportsListItemProps extends ReportsListItemHandlers {
  report: BatteryInventoryReportListItem;
}

const TILE_SPACING = 24;
const intlIds = $tk.views.BatteryInventoryReportsList.item;

/** Shows a pickup next to its return. Until there is a return, a button to file one is shown instead. */
export const ReportsListItem = memo(function ReportsListItem({
  report,
  onReturnPress,
  onReportPress,
  onEditPress,
  onConfirmPress,
}: ReportsListItemProps) {
  const {formatMessage} = useIntl();
  const {width: screenWidth} = useWindowDimensions();
  const tileWidth = (screenWidth - 3 * TILE_SPACING) / 2;
  const isPickupModerated = useSelector((state: RootState) => selectIsPickupReportModerationAllowed(state, report));
  const isReturnModerated = useSelector((state: RootState) => selectIsReturnReportModerationAllowed(state, report));
  const {pickup_report: pickup, return_report: returned} = report;

  const renderActions = (id: number, type: ReportType) => (
    <ReportActions
      editIntlId={$tk.views.BatteryInventoryEditReportScreen[type].screenTitle}
      onEdit={() => onEditPress(id, type)}
      onConfirm={() => onConfirmPress(id, type)}
    />
  );
  return (
    <>
      <View style={styles.row}>
        <View style={{width: tileWidth}}>
          <ReportTile
            title={formatMessage({id: intlIds.pickupTitle}, {id: String(pickup.id)})}
            fullBatteries={pickup.charged_batteries}
            timestamp={pickup.created}
            photoUrls={pickup.image_urls ?? []}
            width={tileWidth}
            status={isPickupModerated ? undefined : pickup.status}
            onPress={({photoIndex}) =>
              onReportPress({id: pickup.id, type: ReportType.PICKUP, photoIndex, hasReturnReport: !!returned})
            }
          />
          {isPickupModerated && renderActions(pickup.id, ReportType.PICKUP)}
        </View>
        {returned ? (
          <View style={{width: tileWidth}}>
            <ReportTile
              title={formatMessage({id: intlIds.returnTitle}, {id: String(returned.id)})}
              overallBatteries={pickup.charged_batteries}
              emptyBatteries={returned.discharged_batteries}
              fullBatteries={returned.charged_batteries}
              faultyBatteries={returned.damaged_batteries}
              timestamp={returned.created}
              photoUrls={returned.image_urls ?? []}
              width={tileWidth}
              status={isReturnModerated ? undefined : returned.status}
              onPress={({photoIndex}) => onReportPress({id: returned.id, type: ReportType.RETURN, photoIndex})}
            />
            {isReturnModerated && renderActions(returned.id, ReportType.RETURN)}
          </View>
        ) : (
          <ReturnButton size={tileWidth} onPress={() => onReturnPress(pickup.id)} />
        )}
      </View>
      <Separator noPadding />
    </>
  );
});

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: TILE_SPACING, padding: TILE_SPACING}});
