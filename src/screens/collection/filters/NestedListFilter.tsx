import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {openPickupReportForm} from '../../../components/battery/openBatteryReports';
import {useDialog} from '../../../components/dialogs/useDialog';
import {SwitchRow} from '../../../components/rows/SwitchRow';
import {VehicleTaskIcon} from '../../../components/vehicle/VehicleTaskIcon';
import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {Colors, Icon} from '../../../uikit';
import type {FilterListProps} from './FilterGroup';
import {TitleContainer} from './TitleContainer';

interface NestedListFilterProps extends FilterListProps {
  /** Renders the options below a selected row. */
  renderNesting: (item: ChargerVehicleFilter) => ReactNode;
}

export function NestedListFilter({title, items, onChange, renderNesting}: NestedListFilterProps) {
  const dialog = useDialog();
  return (
    <TitleContainer title={title}>
      {items.map(({selected, ...item}) => {
        const {id, name = '', count, disabled_reason: reason} = item;
        return (
          <Fragment key={id}>
            <SwitchRow
              id={id}
              icon={<VehicleTaskIcon taskType={id} />}
              titleText={name}
              textSecondary={count === undefined ? undefined : String(count)}
              iconSecondary={reason && <Icon name="info" size={24} color={Colors.content.secondary} />}
              selected={selected}
              disabled={Boolean(reason)}
              onPress={onChange}
              onDisabledPress={() =>
                dialog.show({
                  title: reason?.title,
                  message: reason?.text,
                  primaryButtonIntl: $tk.actions.createReport,
                  onPrimaryButtonPress: openPickupReportForm,
                })
              }
              style={styles.row}
            />
            {selected && item.items && <View style={styles.nesting}>{renderNesting(item)}</View>}
          </Fragment>
        );
      })}
    </TitleContainer>
  );
}

const styles = StyleSheet.create({row: {marginHorizontal: 24}, nesting: {paddingVertical: 12}});
