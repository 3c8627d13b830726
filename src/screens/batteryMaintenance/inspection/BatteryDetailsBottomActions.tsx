import {StyleSheet, View} from 'react-native';

import {ButtonRoundIconCompact} from '../../../components/buttons/ButtonRoundIconCompact';
import {Footer} from '../../../components/screen/Footer';
import type {BatteryActionButtonProps} from './useBatteryActions';

interface BatteryDetailsBottomActionsProps {
  actions: BatteryActionButtonProps[];
  isActionInProgress: boolean;
}

export const BatteryDetailsBottomActions = ({actions, isActionInProgress}: BatteryDetailsBottomActionsProps) => (
  <Footer style={styles.footer}>
    <View style={styles.row}>
      {actions.map(action => (
        <ButtonRoundIconCompact key={action.text} {...action} disabled={isActionInProgress} />
      ))}
    </View>
  </Footer>
);

const styles = StyleSheet.create({
  footer: {paddingHorizontal: 8, paddingBottom: 12},
  row: {flexDirection: 'row', justifyContent: 'space-evenly'},
});
