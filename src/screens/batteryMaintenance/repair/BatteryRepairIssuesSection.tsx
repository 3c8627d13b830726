import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {TouchableArea} from '../../../components/buttons/TouchableArea';
import {Section} from '../../../components/screen/Section';
import {Separator} from '../../../components/screen/Separator';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {BatteryIssue} from '../../../gen/didodoVazaz/records/Battery';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import {
  batteryIssueRejectAsyncAction,
  batteryIssueResolveAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {selectBatteryIssueChange} from '../../../rdx/batteryInventory/maintenance/selectors';
import {markAsBackgroundRequest} from '../../../rdx/helpers/lateResponseAction';
import type {RootState} from '../../../rdx/rootState';
import {Button, CheckBox, Colors, getHitSlop, Icon, Text, useIntlMessage} from '../../../uikit';
import {type BatteryDetailsProps, BatteryIssueRows, SectionTitle} from '../details/BatteryDetailsCard';

const intlIds = $tk.views.BatteryRepairIssuesSection;

interface BatteryRepairIssueRowWithActionsProps {
  issue: BatteryIssue;
  noBorder: boolean;
}

function BatteryRepairIssueRowWithActions({
  issue: {battery_id, type: issue_type},
  noBorder,
}: BatteryRepairIssueRowWithActionsProps) {
  const dispatch = useDispatch();
  const issue = {battery_id, issue_type};
  const name = useIntlMessage(getBackendValueMessageId($tk.global.batteryIssues, issue_type));
  const removeLabel = useIntlMessage($tk.iconButtons.remove);
  const change = useSelector((state: RootState) => selectBatteryIssueChange(state, issue));
  // Sends a background request, so that a request for the next issue doesn't replace it. If it fails, a dialog appears on
  // whichever screen is open.
  const send = (asyncAction: typeof batteryIssueResolveAsyncAction) =>
    dispatch(markAsBackgroundRequest(asyncAction.request(issue), asyncAction.cancel));
  return (
    <>
      <View style={styles.row}>
        <CheckBox
          value={Boolean(change?.isResolved)}
          disabled={Boolean(change)}
          accessibilityLabel={name}
          onValueChange={() => send(batteryIssueResolveAsyncAction)}
        />
        <Text type="BodyMRegular" style={[styles.name, change?.isResolved && styles.resolved]}>
          {name}
        </Text>
        {!change && (
          <TouchableArea
            accessibilityLabel={`${removeLabel}: ${name}`}
            hitSlop={getHitSlop(12)}
            onPress={() => send(batteryIssueRejectAsyncAction)}
          >
            <Icon name="close" size={24} color={Colors.content.primary} />
          </TouchableArea>
        )}
      </View>
      {!noBorder && <Separator noPadding />}
    </>
  );
}

/** Lists the battery's issues. During a repair, each issue can be resolved or rejected. */
export function BatteryRepairIssuesSection({details}: BatteryDetailsProps) {
  const {navigate} = useNavigation();
  const {battery_issues: issues} = details;
  return (
    <Section>
      <SectionTitle intlId={$tk.views.BatteryInventoryBatteryDetailsCard.sections.issues} />
      {!issues.length && <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIds.noIssues} />}
      <Button
        type="Secondary"
        intlId={intlIds.addIssue}
        style={styles.button}
        onPress={() => navigate('BatteryMaintenanceRepairIssuesScreen', {scannedBatteryCode: details.scanned_code})}
      />
      {details.battery_state.state === BatteryState.BEING_SERVICED ? (
        issues.map((issue, index) => (
          <BatteryRepairIssueRowWithActions key={issue.id} issue={issue} noBorder={index === issues.length - 1} />
        ))
      ) : (
        <BatteryIssueRows details={details} />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  button: {marginVertical: 12},
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12},
  name: {flex: 1},
  resolved: {textDecorationLine: 'line-through'},
});
