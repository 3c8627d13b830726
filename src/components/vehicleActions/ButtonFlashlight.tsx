import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';

import {permissions} from '../../platform/permissions';
import {PermissionStatus} from '../../platform/permissions.types';
import {hasTorch} from '../../platform/torch/hasTorch';
import {TorchLight} from '../../platform/torch/TorchLight';
import {Colors} from '../../uikit';
import {crashReporter} from '../../utils/crashReporter';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

/**
 * Toggles the phone's flashlight. The light turns off when the button unmounts. Renders nothing on phones without a
 * flashlight.
 */
export function ButtonFlashlight() {
  const [isAvailable, setIsAvailable] = useState(false);
  const [isWanted, setIsWanted] = useState(false);
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    hasTorch().then(setIsAvailable, crashReporter.captureException);
  }, []);
  const switchOff = useCallback(() => {
    setIsWanted(false);
    setIsOn(false);
  }, []);
  // Turn the light off when the screen loses focus. The light uses the camera, which the next screen may need.
  useFocusEffect(useCallback(() => switchOff, [switchOff]));

  const switchOn = () => {
    permissions
      .requestCameraPermission()
      .then(status => setIsWanted(status === PermissionStatus.GRANTED))
      .catch(crashReporter.captureException);
  };
  if (!isAvailable) return null;
  return (
    <>
      {isWanted && <TorchLight onReady={() => setIsOn(true)} onError={switchOff} />}
      <ButtonRoundIconCompact
        iconName="torch"
        iconTint={isOn ? Colors.content.promoSecondary : Colors.content.primary}
        iconBackgroundColor={isOn ? Colors.purple100 : Colors.bg.neutralSecondary}
        onPress={isWanted ? switchOff : switchOn}
      />
    </>
  );
}
