import {type TextStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {ElevationStyles} from '../colors/ElevationStyles';
import {type ButtonState} from '../stateAnimation/ButtonStates';
import {type StateStyleMap} from '../stateAnimation/transitions';

export type ButtonStyleName = 'Primary' | 'Secondary' | 'Danger' | 'Ghost' | 'Floating';

export const ButtonStyles: Record<ButtonStyleName, StateStyleMap<ButtonState, TextStyle>> = {
  Primary: {
    normal: {backgroundColor: Colors.bg.actionPrimary, color: Colors.static.content.keyLight},
    hovering: {backgroundColor: Colors.bgActive.actionPrimary, color: Colors.static.content.keyLight},
    pressed: {backgroundColor: Colors.bgActive.actionPrimary, color: Colors.static.content.keyLight},
    pending: {backgroundColor: Colors.bgActive.actionSecondary, color: Colors.content.actionSecondary},
    disabled: {backgroundColor: Colors.bg.neutralSecondary, color: Colors.content.tertiary},
  },
  Secondary: {
    normal: {backgroundColor: Colors.bg.neutralSecondary, color: Colors.content.primary},
    hovering: {backgroundColor: Colors.bgActive.neutralSecondary, color: Colors.content.primary},
    pressed: {backgroundColor: Colors.bgActive.neutralSecondary, color: Colors.content.primary},
    pending: {backgroundColor: Colors.bg.neutralSecondary, color: Colors.content.actionPrimary},
    disabled: {backgroundColor: Colors.bg.neutralSecondary, color: Colors.content.tertiary},
  },
  Danger: {
    normal: {backgroundColor: Colors.bg.dangerPrimary, color: Colors.static.content.keyLight},
    hovering: {backgroundColor: Colors.bgActive.dangerPrimary, color: Colors.static.content.keyLight},
    pressed: {backgroundColor: Colors.bgActive.dangerPrimary, color: Colors.static.content.keyLight},
    pending: {backgroundColor: Colors.bgActive.dangerSecondary, color: Colors.content.dangerSecondary},
    disabled: {backgroundColor: Colors.bgActive.neutralSecondary, color: Colors.content.tertiary},
  },
  Ghost: {
    normal: {backgroundColor: Colors.transparent, color: Colors.content.actionPrimary},
    hovering: {backgroundColor: Colors.transparent, color: Colors.contentActive.linkPrimary},
    pressed: {backgroundColor: Colors.bg.actionSecondary, color: Colors.content.actionPrimary},
    pending: {backgroundColor: Colors.transparent, color: Colors.content.actionPrimary},
    disabled: {backgroundColor: Colors.transparent, color: Colors.content.primary},
  },
  Floating: {
    normal: {...ElevationStyles.medium, backgroundColor: Colors.layer.floor2, color: Colors.content.primary},
    hovering: {backgroundColor: Colors.layer.floor3, color: Colors.content.primary},
    pressed: {...ElevationStyles.extraSmall, backgroundColor: Colors.layer.floor2, color: Colors.content.primary},
    pending: {...ElevationStyles.medium, backgroundColor: Colors.layer.floor2, color: Colors.content.actionSecondary},
    disabled: {...ElevationStyles.medium, backgroundColor: Colors.layer.floor2, color: Colors.content.tertiary},
  },
};
