import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {navigationService} from '../../app/navigation/navigationService';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {CityAreaIcon} from '../../components/map/areas/CityAreaIcon';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {AppScreen} from '../../components/screen/AppScreen';
import {Placeholder} from '../../components/screen/Placeholder';
import {Separator} from '../../components/screen/Separator';
import {RecurrenceMode} from '../../gen/didodoVazaz/enums/RecurrenceMode';
import type {ResponsibilityArea, ScheduleRule} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {Colors, Text} from '../../uikit';
import {getTimezone} from '../../utils/deviceIdentity';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {AreaScheduleForm} from './AreaScheduleForm';
import type {ScheduleFormValues} from './validateFormData';

const toScheduleRule = ({start_timestamp, end_timestamp}: ScheduleFormValues): ScheduleRule => ({
  start_datetime: start_timestamp / 1000,
  end_datetime: end_timestamp === undefined ? null : end_timestamp / 1000,
  type: RecurrenceMode.ONE_OFF,
  timezone: getTimezone(),
});

const AreaScheduleTitle = ({area, driverName}: {area: ResponsibilityArea; driverName: string}) => (
  <View style={styles.title}>
    <CityAreaIcon area={area} />
    <View style={styles.texts}>
      <Text type="BodyLAccent">{driverName}</Text>
      <Text type="BodyMRegular" color={Colors.content.secondary}>
        {area.name}
      </Text>
    </View>
  </View>
);

interface ScheduleEditorProps {
  intlIds: {screenTitle: string; successMessage: {title: string; message: string}};
  notFoundIntlId: string;
  area?: ResponsibilityArea;
  driverName: string;
  /** Undefined if the driver or schedule wasn't found. */
  initialValues?: ScheduleFormValues;
  isInProgress: boolean;
  isSuccessful: boolean;
  error: Error | null;
  onSubmit: (rule: ScheduleRule) => void;
  /** Called when the state of the create or update request should be reset. */
  onClear: () => void;
}

/** Content shared by the screens for creating and changing a driver's schedule. */
export function ScheduleEditor({
  intlIds,
  notFoundIntlId,
  area,
  driverName,
  initialValues,
  isInProgress,
  isSuccessful,
  error,
  onSubmit,
  onClear,
}: ScheduleEditorProps) {
  const navigation = useNavigation();
  const submit = (values: ScheduleFormValues) => {
    if (!isInProgress && !isSuccessful && !error) onSubmit(toScheduleRule(values));
  };
  useUnmount(onClear);
  const screenProps = {
    headingIntlId: intlIds.screenTitle,
    actionButtonIcon: 'arrow-left',
    onActionButtonPress: navigation.goBack,
  } as const;
  if (!area || !initialValues) {
    return (
      <AppScreen {...screenProps}>
        <Placeholder intlId={notFoundIntlId} />
      </AppScreen>
    );
  }
  return (
    <>
      <AppScreen {...screenProps}>
        <AreaScheduleTitle area={area} driverName={driverName} />
        <Separator noPadding />
        <AreaScheduleForm initialValues={initialValues} isSubmitted={isInProgress} onSubmit={submit} />
      </AppScreen>
      <BottomModalWithButton
        isVisible={isSuccessful}
        iconName="check-strong"
        titleIntlId={intlIds.successMessage.title}
        descriptionIntlId={intlIds.successMessage.message}
        descriptionIntlValues={{driverName, areaName: area.name}}
        buttonPrimaryTitleIntl={$tk.actions.done}
        // Returns to the map screen that is already open. `navigation.navigate` would open a second one.
        onButtonPrimaryPress={() => navigationService.navigate('ResponsibilityAreasScreen')}
      />
      <DismissibleErrorDialog error={error} onDismiss={onClear} />
    </>
  );
}

const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 24},
  texts: {flex: 1},
});
