import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import type {CheckboxOption} from '../../../components/rows/CheckboxSelect';
import {AppScreen} from '../../../components/screen/AppScreen';
import {selectBatteriesToChangeIds} from '../../../rdx/batteryInventory/batteryStates/selectors';
import type {ChangeBatteryStatesRequestStatus} from '../useChangeBatteryStates';
import {BatteryOptionsForm} from './BatteryOptionsForm';

interface BatteryStateChangeFormScreenProps<Value extends string> {
  headingIntlId: string;
  submitIntlId: string;
  successIntlIds: {title: string; message: string; titleMultiple: string; messageMultiple: string};
  /** The form is hidden as long as there are no options. */
  options?: CheckboxOption<Value>[];
  isLoading: boolean;
  loadError?: Error | null;
  onLoadErrorDismiss: () => void;
  onSubmit: (selected: Value[], comment: string) => void;
  send: Pick<ChangeBatteryStatesRequestStatus, 'isInProgress' | 'isSuccessful' | 'errorDialog'>;
}

/** Form that changes a battery's state. Shows the result of the request and then goes back. */
export function BatteryStateChangeFormScreen<Value extends string>({
  headingIntlId,
  submitIntlId,
  successIntlIds,
  options,
  isLoading,
  loadError,
  onLoadErrorDismiss,
  onSubmit,
  send: {isInProgress, isSuccessful, errorDialog},
}: BatteryStateChangeFormScreenProps<Value>) {
  const {goBack} = useNavigation();
  const [batteryId, ...others] = useSelector(selectBatteriesToChangeIds);
  const isMultiple = others.length > 0;
  return (
    <>
      <AppScreen headingIntlId={headingIntlId} actionButtonIcon="arrow-left" onActionButtonPress={goBack}>
        {/* The loading overlay covers only this view, so the worker can still go back. */}
        <View style={styles.content}>
          {options && (
            <BatteryOptionsForm
              options={options}
              submitIntlId={submitIntlId}
              isSubmitted={isInProgress || isSuccessful}
              onSubmit={onSubmit}
            />
          )}
          {isLoading && <LoadingOverlay />}
        </View>
      </AppScreen>
      <BottomModalWithButton
        isVisible={isSuccessful}
        iconName="check-strong"
        titleIntlId={isMultiple ? successIntlIds.titleMultiple : successIntlIds.title}
        descriptionIntlId={isMultiple ? successIntlIds.messageMultiple : successIntlIds.message}
        descriptionIntlValues={{batteryId, batteriesCount: others.length + 1}}
        buttonPrimaryTitleIntl={$tk.actions.done}
        onButtonPrimaryPress={goBack}
      />
      {errorDialog}
      <DismissibleErrorDialog
        error={loadError}
        onDismiss={() => {
          onLoadErrorDismiss();
          goBack();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
