import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {TouchableArea} from '../../../components/buttons/TouchableArea';
import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import {Section} from '../../../components/screen/Section';
import {Separator} from '../../../components/screen/Separator';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {BatteryIssue} from '../../../gen/didodoVazaz/records/Battery';
import {getValueTextId} from '../../../i18n/getValueTextId';
import {
  batteryIssueRejectAsyncAction,
  batteryIssueResolveAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryRejectIssueRequestState,
  selectBatteryResolveIssueRequestState,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import type {RootState} from '../../../rdx/rootState';
import {Button, CheckBox, Colors, getHitSlop, Icon, Text, useIntlMessage} from '../../../uikit';
import {type BatteryDetailsProps, BatteryIssueRows, SectionTitle} from '../details/BatteryDetailsCard';

const texts = $tk.views.BatteryRepairIssuesSection;

interface BatteryRepairIssueRowWithActionsProps {
  issue: BatteryIssue;
  onResolvePress: (issue: BatteryIssue) => void;
  onRejectPress: (issue: BatteryIssue) => void;
  isMarkedResolved: boolean;
  isDisabled: boolean;
  noBorder: boolean;
}

function BatteryRepairIssueRowWithActions({
  issue,
  onResolvePress,
  onRejectPress,
  isMarkedResolved,
  isDisabled,
  noBorder,
}: BatteryRepairIssueRowWithActionsProps) {
  const name = useIntlMessage(getValueTextId($tk.global.batteryIssues, issue.type));
  const removeLabel = useIntlMessage($tk.iconButtons.remove);
  return (
    <>
      <View style={styles.row}>
        <CheckBox
          value={isMarkedResolved}
          disabled={isDisabled}
          accessibilityLabel={name}
          onPress={() => onResolvePress(issue)}
        />
        <Text type="BodyMRegular" style={[styles.name, isMarkedResolved && styles.resolved]}>
          {name}
        </Text>
        {!isDisabled && (
          <TouchableArea
            accessibilityLabel={`${removeLabel}: ${name}`}
            hitSlop={getHitSlop(12)}
            onPress={() => onRejectPress(issue)}
          >
            <Icon name="close" size={24} color={Colors.content.primary} />
          </TouchableArea>
        )}
      </View>
      {!noBorder && <Separator noPadding />}
    </>
  );
}

const isAbout = (issue: BatteryIssue, {requestPayload}: {requestPayload?: {issue_type: string}}) =>
  requestPayload?.issue_type === issue.type;

/** What is wrong with the battery; during its repair each issue can be resolved or rejected. */
export function BatteryRepairIssuesSection({details}: BatteryDetailsProps) {
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();
  const {navigate} = useNavigation();
  const resolveState = useSelector(selectBatteryResolveIssueRequestState);
  const rejectState = useSelector(selectBatteryRejectIssueRequestState);
  useRequestStateEffect({
    requestState: resolveState,
    onSuccess: () => dispatch(batteryIssueResolveAsyncAction.cancel()),
    onErrorDismiss: () => dispatch(batteryIssueResolveAsyncAction.cancel()),
  });
  useRequestStateEffect({
    requestState: rejectState,
    onSuccess: () => dispatch(batteryIssueRejectAsyncAction.cancel()),
    onErrorDismiss: () => dispatch(batteryIssueRejectAsyncAction.cancel()),
  });
  /** Asks the store: a second press may come before the row is drawn as disabled. */
  const send = (asyncAction: typeof batteryIssueResolveAsyncAction) => (issue: BatteryIssue) => {
    const states = [
      selectBatteryResolveIssueRequestState(getState()),
      selectBatteryRejectIssueRequestState(getState()),
    ];
    if (states.some(state => isAbout(issue, state))) return;
    // The issue before goes on, and its refusal is told by itself.
    dispatch(asyncAction.cancel());
    dispatch(asyncAction.request({battery_id: issue.battery_id, issue_type: issue.type}));
  };

  const {battery_issues: issues} = details;
  return (
    <Section>
      <SectionTitle intlId={$tk.views.BatteryInventoryBatteryDetailsCard.sections.issues} />
      {!issues.length && <Text type="BodyMRegular" color={Colors.content.secondary} intlId={texts.noIssues} />}
      <Button
        type="Secondary"
        intlId={texts.addIssue}
        style={styles.button}
        onPress={() => navigate('BatteryMaintenanceRepairIssuesScreen', {scannedBatteryCode: details.scanned_code})}
      />
      {details.battery_state.state === BatteryState.BEING_SERVICED ? (
        issues.map((issue, index) => (
          <BatteryRepairIssueRowWithActions
            key={issue.id}
            issue={issue}
            onResolvePress={send(batteryIssueResolveAsyncAction)}
            onRejectPress={send(batteryIssueRejectAsyncAction)}
            isMarkedResolved={isAbout(issue, resolveState) && resolveState.requestState !== NetworkRequestState.ERROR}
            isDisabled={isAbout(issue, resolveState) || isAbout(issue, rejectState)}
            noBorder={index === issues.length - 1}
          />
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
