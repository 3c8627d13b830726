import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

export const ReportMissingBatteryButton = ({onPress}: {onPress: () => void}) => (
  <ButtonRoundIconCompact
    iconName="battery-replaceable-issue"
    textIntlId={$tk.views.VehicleCard.reportMissingBattery}
    onPress={onPress}
  />
);
