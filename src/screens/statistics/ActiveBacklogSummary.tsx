import {useEffect} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {useFormattedError} from '../../components/dialogs/useFormattedError';
import {RoundIcon} from '../../components/RoundIcon';
import type {RepairBacklog} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {getBackendValueMessageId} from '../../i18n/getBackendValueMessageId';
import {getBacklogAction} from '../../rdx/statistics/mechanic/actions';
import {selectBacklog, selectBacklogError, selectIsBacklogLoading} from '../../rdx/statistics/mechanic/selectors';
import {getVehicleModelTranslationKey} from '../../rdx/vehicle/vehicleLabels';
import {Colors, Spinner, Text} from '../../uikit';
import {LabeledCountText} from './LabeledCountText';
import {StatisticsCard} from './StatisticsCard';

const intlIds = $tk.views.RepairStatisticsScreen;

type BacklogVehicleCounts = NonNullable<RepairBacklog['vehicles_remain_in_service']>;

function BacklogByModelList({total, by_model}: BacklogVehicleCounts) {
  const {formatMessage} = useIntl();
  const models = Object.entries(by_model).map(([model, count]) => ({
    model,
    count,
    name: formatMessage({id: getVehicleModelTranslationKey(model)}),
  }));
  const [first, ...others] = models;
  if (first && !others.length) {
    return (
      <LabeledCountText
        count={first.count}
        labelIntlId={intlIds.vehiclesInServiceOneModel}
        labelIntlValues={{amount: first.count, model: first.name}}
        labelColor={Colors.content.primary}
      />
    );
  }
  return (
    <View>
      <LabeledCountText
        count={total}
        labelIntlId={intlIds.vehiclesInServiceTotal}
        labelIntlValues={{amount: total}}
        labelColor={Colors.content.primary}
      />
      {models.map(({model, count, name}) => (
        <Text key={model} type="BodyMRegular" color={Colors.content.secondary}>
          {'— '}
          <Text type="BodyMAccent" color={Colors.content.secondary}>
            {`${count} x `}
          </Text>
          {name}
        </Text>
      ))}
    </View>
  );
}

const BacklogByComplexityList = ({by_complexity}: BacklogVehicleCounts) => {
  const levels = Object.entries(by_complexity);
  if (!levels.length) return null;
  return (
    <View>
      {levels.map(([level, count]) => (
        <Text key={level} type="BodyMRegular">
          <Text type="BodyMAccent">{count}</Text>{' '}
          <Text
            type="BodyMRegular"
            intlId={getBackendValueMessageId(intlIds.vehiclesInServiceComplexity, level)}
            intlValues={{count}}
          />
        </Text>
      ))}
    </View>
  );
};

/** Shows how many vehicles were waiting for repair at the end of the period. */
export function ActiveBacklogSummary({endTime}: {endTime: number}) {
  const dispatch = useDispatch();
  const backlog = useSelector(selectBacklog);
  const isLoading = useSelector(selectIsBacklogLoading);
  const error = useSelector(selectBacklogError);
  const {formatError} = useFormattedError();
  useEffect(() => {
    dispatch(getBacklogAction.request({end_ts: Math.ceil(endTime / 1000)}));
  }, [dispatch, endTime]);

  if (error) {
    return (
      <View style={styles.instead}>
        <RoundIcon iconName="alert" iconTint={Colors.red500} iconBackgroundColor={Colors.red100} />
        <Text type="BodyMRegular" style={styles.error}>
          {formatError(error)}
        </Text>
      </View>
    );
  }
  if (isLoading || !backlog) {
    return (
      <View style={styles.instead}>
        <Spinner size={36} />
      </View>
    );
  }
  const vehicles = backlog.vehicles_remain_in_service;
  return (
    <StatisticsCard radius={8}>
      <Text type="HeadingXS" intlId={intlIds.activeBacklogTitle} />
      {vehicles?.total ? (
        <>
          <BacklogByModelList {...vehicles} />
          <BacklogByComplexityList {...vehicles} />
        </>
      ) : (
        <Text
          type="BodyMRegular"
          color={Colors.content.secondary}
          intlId={vehicles ? intlIds.noVehiclesInBacklog : intlIds.outdatedBacklogStatistics}
        />
      )}
    </StatisticsCard>
  );
}

const styles = StyleSheet.create({
  instead: {alignItems: 'center', gap: 12, marginHorizontal: 24, paddingVertical: 12},
  error: {textAlign: 'center'},
});
