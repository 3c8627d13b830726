import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '../../../components/modals/BottomModal';
import {RadioGroup} from '../../../components/rows/RadioGroup';
import type {VehicleTriageComplexity} from '../../../gen/didodoVazaz/enums/VehicleTriageComplexity';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import {selectIsVehicleTriageStartPending, selectVehicleTriageOptions} from '../../../rdx/service/triage/selectors';
import {Button, Colors, Text} from '../../../uikit';
import {RepairVehicleTriageComplexityIcon} from './RepairVehicleTriageComplexityIcon';

interface RepairVehicleTriageModalProps {
  isVisible: boolean;
  onHide: () => void;
  onConfirm: (level: VehicleTriageComplexity) => void;
}

const intlIds = $tk.views.RepairCardScreen.triage;

/** Asks for the vehicle's repair complexity. */
export function RepairVehicleTriageModal({isVisible, onHide, onConfirm}: RepairVehicleTriageModalProps) {
  const options = useSelector(selectVehicleTriageOptions);
  const isPending = useSelector(selectIsVehicleTriageStartPending);
  const [level, setLevel] = useState<VehicleTriageComplexity>();
  return (
    <BottomModal isVisible={isVisible} titleIntlId={intlIds.modalTitle} onBackPress={onHide}>
      <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIds.modalDescription} />
      <RadioGroup
        selected={level}
        onSelect={setLevel}
        items={options.map((option, index) => ({
          value: option,
          customLabel: (
            <View style={styles.option}>
              <RepairVehicleTriageComplexityIcon
                complexity={option}
                optionIndex={index}
                optionsLength={options.length}
              />
              <View style={styles.texts}>
                <Text type="BodyMAccent" intlId={getBackendValueMessageId(intlIds.levelTitles, option)} />
                <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.levelDescriptions[option]} />
              </View>
            </View>
          ),
        }))}
      />
      <Button
        intlId={$tk.global.confirm}
        disabled={!level}
        pending={isPending}
        onPress={() => {
          // Ignore further presses while the modal slides out.
          if (level && isVisible && !isPending) onConfirm(level);
        }}
      />
      <Button type="Secondary" intlId={$tk.global.cancel} onPress={onHide} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  option: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flexShrink: 1},
});
