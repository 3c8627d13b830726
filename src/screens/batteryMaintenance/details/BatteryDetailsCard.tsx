import {StyleSheet, View} from 'react-native';

import {Section} from '../../../components/screen/Section';
import {DetailsRow} from '../../../components/vehicle/DetailsRow';
import {ErrorLabel} from '../../../components/vehicle/ErrorLabel';
import type {BatteryLogEntry} from '../../../gen/didodoVazaz/records/Battery';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import type {BatteryDetails} from '../../../rdx/batteryInventory/batteryStates/types';
import {getVehicleModelTranslationKey} from '../../../rdx/vehicle/vehicleLabels';
import {Colors, Icon, Text} from '../../../uikit';
import {formatDateTimeWithYear} from '../../../utils/formatDateTime';
import {useUserFullName} from '../../../utils/hooks/useUserFullName';

const intlIds = $tk.views.BatteryInventoryBatteryDetailsCard;
const {fields, sections} = intlIds;

export interface BatteryDetailsProps {
  details: BatteryDetails;
}

interface DetailsFieldProps {
  intlIdLeft: string;
  /** Message ID or translated text. */
  value?: string | null;
}

const DetailsField = ({intlIdLeft, value}: DetailsFieldProps) => (
  <DetailsRow intlIdLeft={intlIdLeft} intlIdRight={value || $tk.global.none} />
);

const formatTimestamp = (seconds: number) => formatDateTimeWithYear(seconds * 1000);

const DetailsTimeField = ({seconds, ...field}: Pick<DetailsFieldProps, 'intlIdLeft'> & {seconds?: number | null}) => (
  <DetailsField {...field} value={seconds ? formatTimestamp(seconds) : undefined} />
);

export const SectionTitle = ({intlId}: {intlId: string}) => (
  <Text type="HeadingXS" intlId={intlId} style={styles.title} />
);

export function BatteryDetailsHeaderSection({details}: BatteryDetailsProps) {
  const {battery_state, battery_model, is_battery_faulty, battery_vehicle_info} = details;
  return (
    <Section isFirst>
      <View style={styles.header}>
        <Icon name="battery-full" size={30} color={Colors.content.primary} />
        <Text type="HeadingS" style={styles.id}>
          {battery_state.battery_id}
        </Text>
        {battery_model && (
          <View style={styles.model}>
            <Text
              type="BodySAccent"
              color={Colors.white}
              intlId={getBackendValueMessageId($tk.global.batteryModel, battery_model)}
            />
          </View>
        )}
      </View>
      {is_battery_faulty && <ErrorLabel variant="caution" iconName="battery-faulty" intlId={intlIds.batteryFaulty} />}
      {battery_vehicle_info?.is_under_risk_of_fire && (
        <ErrorLabel
          iconName="battery-faulty"
          intlId={intlIds.batteryRiskOfFire}
          subtitleIntlId={intlIds.batteryRiskOfFireSubtitle}
        />
      )}
    </Section>
  );
}

export const BatteryIssueRows = ({details: {battery_issues}}: BatteryDetailsProps) =>
  battery_issues.map(({id, type, created}) => (
    <DetailsRow
      key={id}
      intlIdLeft={getBackendValueMessageId($tk.global.batteryIssues, type)}
      textRight={formatTimestamp(created)}
      textRightStyle={styles.time}
    />
  ));

export const BatteryDetailsIssuesSection = ({details}: BatteryDetailsProps) =>
  details.battery_issues.length > 0 && (
    <Section>
      <SectionTitle intlId={sections.issues} />
      <BatteryIssueRows details={details} />
    </Section>
  );

const BatteryLogSection = ({titleIntlId, entries}: {titleIntlId: string; entries: BatteryLogEntry[]}) =>
  entries.length > 0 && (
    <Section>
      <SectionTitle intlId={titleIntlId} />
      {entries.map(({id, type_name, created}) => (
        <DetailsRow key={id} textLeft={type_name} textRight={formatTimestamp(created)} textRightStyle={styles.time} />
      ))}
    </Section>
  );

const BatteryDetailsServiceInfoSection = ({details}: BatteryDetailsProps) => (
  <Section>
    <SectionTitle intlId={sections.serviceInfo} />
    <DetailsTimeField intlIdLeft={fields.lastSendToOverhaul} seconds={details.battery_latest_overhaul_issue?.created} />
    <DetailsTimeField intlIdLeft={fields.lastRepair} seconds={details.battery_last_repair_by_iot_ts} />
  </Section>
);

function BatteryDetailsBatteryInfoSection({details}: BatteryDetailsProps) {
  const {battery_state, battery_state_change_event: event, battery_vehicle_info: vehicle} = details;
  const {first_name, last_name} = event?.external_details ?? {};
  const userName = useUserFullName({first_name, last_name, id: event?.external_id});
  const isUserKnown = !!(first_name || last_name || event?.external_id);
  const getStateName = (state: string) => getBackendValueMessageId($tk.global.batteryStates, state);
  return (
    <Section>
      <SectionTitle intlId={sections.batteryInfo} />
      <DetailsField intlIdLeft={fields.state} value={getStateName(battery_state.state)} />
      <DetailsTimeField intlIdLeft={fields.changedAt} seconds={battery_state.last_update} />
      <DetailsField intlIdLeft={fields.user} value={isUserKnown ? userName : undefined} />
      <DetailsField intlIdLeft={fields.previousState} value={event?.from_state && getStateName(event.from_state)} />
      <DetailsField intlIdLeft={fields.city} value={event?.city_name} />
      <DetailsTimeField intlIdLeft={fields.activatedAt} seconds={vehicle?.created} />
      <DetailsTimeField intlIdLeft={fields.connectedAt} seconds={vehicle?.last_connected} />
      <DetailsTimeField intlIdLeft={fields.detachedAt} seconds={vehicle?.last_detached} />
    </Section>
  );
}

function BatteryDetailsGeneralInfoSection({details}: BatteryDetailsProps) {
  const {battery_vehicle_info: vehicle, is_battery_faulty} = details;
  const model = vehicle?.vehicle_model;
  return (
    <Section isLast>
      <SectionTitle intlId={sections.generalInfo} />
      <DetailsField intlIdLeft={fields.vehicleUuid} value={vehicle?.vehicle_uuid} />
      <DetailsField intlIdLeft={fields.vehicleIot} value={vehicle?.vehicle_iot_tag} />
      <DetailsField intlIdLeft={fields.vehicleModel} value={model && getVehicleModelTranslationKey(model)} />
      <DetailsField intlIdLeft={fields.faulty} value={is_battery_faulty ? $tk.global.yes : $tk.global.no} />
    </Section>
  );
}

/** All sections below the issues. They are a separate component, because the repair card has its own issues section. */
export const BatteryDetailsSectionsBelowIssues = ({details}: BatteryDetailsProps) => (
  <>
    <BatteryLogSection titleIntlId={sections.repairs} entries={details.battery_repairs} />
    <BatteryLogSection titleIntlId={sections.recycleReasons} entries={details.battery_recycle_reasons} />
    <BatteryDetailsServiceInfoSection details={details} />
    <BatteryDetailsBatteryInfoSection details={details} />
    <BatteryDetailsGeneralInfoSection details={details} />
  </>
);

export const BatteryDetailsCard = ({details}: BatteryDetailsProps) => (
  <>
    <BatteryDetailsHeaderSection details={details} />
    <BatteryDetailsIssuesSection details={details} />
    <BatteryDetailsSectionsBelowIssues details={details} />
  </>
);

const styles = StyleSheet.create({
  title: {marginBottom: 8},
  time: {textAlign: 'right'},
  header: {flexDirection: 'row', alignItems: 'center', gap: 12},
  id: {flexShrink: 1},
  model: {paddingVertical: 2, paddingHorizontal: 8, borderRadius: 12, backgroundColor: Colors.bg.positivePrimary},
});
