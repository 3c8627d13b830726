import {useNavigation} from '@react-navigation/native';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {Colors} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

interface ButtonSafetyCheckProps {
  isRequired?: boolean;
  testID?: string;
}

export function ButtonSafetyCheck({
  isRequired = false,
  testID,
  ...params
}: ButtonSafetyCheckProps & AppParamList['SafetyCheckScreen']) {
  const navigation = useNavigation();
  return (
    <ButtonRoundIconCompact
      iconName="task-safety-check"
      iconTint={isRequired ? Colors.content.dangerPrimary : undefined}
      iconBackgroundColor={isRequired ? Colors.bg.dangerSecondary : undefined}
      textIntlId={$tk.views.VehicleCard.safetyCheck}
      onPress={() => navigation.navigate('SafetyCheckScreen', params)}
      testID={testID}
    />
  );
}
