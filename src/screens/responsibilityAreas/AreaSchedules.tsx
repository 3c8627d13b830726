import sortBy from 'lodash/sortBy';
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonText} from '../../components/buttons/ButtonText';
import {CityAreaIcon} from '../../components/map/areas/CityAreaIcon';
import {Expandable} from '../../components/rows/Expandable';
import {Separator} from '../../components/screen/Separator';
import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {Colors, Text} from '../../uikit';
import {AreaSchedulesItem} from './AreaSchedulesItem';

const intlIds = $tk.views.ResponsibilityAreasScreen.schedules;

export interface ScheduleHandlers {
  onAddSchedulePress: (areaId: number) => void;
  onEditSchedulePress: (areaId: number, scheduleId: number) => void;
  onRemoveSchedulePress: (scheduleId: number) => void;
}

const SchedulesTitle = ({area}: {area: ResponsibilityArea}) => (
  <View style={styles.title}>
    <CityAreaIcon area={area} />
    <View style={styles.texts}>
      <Text type="BodyLAccent" numberOfLines={1} ellipsizeMode="middle">
        {area.name}
      </Text>
      <Text
        type="BodySRegular"
        color={Colors.content.secondary}
        intlId={intlIds.numberOfDriversAssigned}
        intlValues={{number: area.area_schedules.length}}
      />
    </View>
  </View>
);

type AreaSchedulesListProps = {area: ResponsibilityArea} & Pick<
  ScheduleHandlers,
  'onEditSchedulePress' | 'onRemoveSchedulePress'
>;

const AreaSchedulesList = ({area, onEditSchedulePress, onRemoveSchedulePress}: AreaSchedulesListProps) =>
  sortBy(area.area_schedules, ({schedule_rule_dto: {start_datetime}}) => start_datetime ?? 0).map((schedule, index) => (
    <Fragment key={schedule.id}>
      {index > 0 && <Separator />}
      <AreaSchedulesItem
        schedule={schedule}
        onEditPress={() => onEditSchedulePress(area.id, schedule.id)}
        onRemovePress={() => onRemoveSchedulePress(schedule.id)}
      />
    </Fragment>
  ));

interface AreaSchedulesProps extends ScheduleHandlers {
  item: ResponsibilityArea;
  isExpandedAlways: boolean;
  /** Called when the worker expands this area. */
  onSelect: (areaId: number) => void;
}

export const AreaSchedules = ({
  item,
  isExpandedAlways,
  onSelect,
  onAddSchedulePress,
  ...handlers
}: AreaSchedulesProps) => (
  <Expandable
    titleComponent={<SchedulesTitle area={item} />}
    titleAction={
      <ButtonText
        variant="primary"
        intlId={intlIds.addDriver}
        onPress={() => onAddSchedulePress(item.id)}
        style={styles.add}
      />
    }
    isIconVisible={item.area_schedules.length > 0}
    isExpandedAlways={isExpandedAlways}
    onExpandedChange={isExpanded => {
      if (isExpanded) onSelect(item.id);
    }}
    style={styles.header}
    barStyle={styles.bar}
  >
    <AreaSchedulesList area={item} {...handlers} />
  </Expandable>
);

const styles = StyleSheet.create({
  bar: {paddingRight: 24},
  header: {minHeight: 64, paddingLeft: 24, paddingVertical: 8, gap: 8},
  title: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1},
  add: {minHeight: 48},
});
