import {useNavigation} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';
import {AppScreen} from '../../../components/screen/AppScreen';
import {selectBatteriesToChangeIds} from '../../../rdx/batteryInventory/batteryStates/selectors';
import type {ChangeBatteryStatesRequestStatus} from '../useChangeBatteryStates';

/**
 * Options for forms on top of the inspection screen. The inspection screen handles the result of the request and then
 * resets the request state, so the forms must keep it.
 */
export const keepStateOnUnmountOptions = {cleanupOnUnmount: false};

interface BatteryStateChangeFormLayoutProps {
  headingIntlId: string;
  successIntlIds: {title: string; message: string; titleMultiple: string; messageMultiple: string};
  send: Pick<ChangeBatteryStatesRequestStatus, 'isInProgress' | 'isSuccessful' | 'errorDialog'>;
  loadError?: Error | null;
  onLoadErrorDismiss: () => void;
  children: (isSubmitted: boolean) => ReactNode;
}

/** Layout shared by the forms that change a battery's state. Shows the result of the request and then goes back. */
export function BatteryStateChangeFormLayout({
  headingIntlId,
  successIntlIds,
  send,
  loadError,
  onLoadErrorDismiss,
  children,
}: BatteryStateChangeFormLayoutProps) {
  const {goBack} = useNavigation();
  const [batteryId, ...others] = useSelector(selectBatteriesToChangeIds);
  const {isSuccessful} = send;
  const isMultiple = others.length > 0;
  return (
    <>
      <AppScreen headingIntlId={headingIntlId} actionButtonIcon="arrow-left" onActionButtonPress={goBack}>
        {/* The loading overlay covers only this view, so the worker can still go back. */}
        <View style={styles.content}>{children(send.isInProgress || isSuccessful)}</View>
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
      {send.errorDialog}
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
