import {VehicleTriageComplexity} from '../../../gen/didodoVazaz/enums/VehicleTriageComplexity';
import {Colors} from '../../../uikit';

const {bg, content} = Colors;

const stylesByComplexity: Record<VehicleTriageComplexity, {backgroundColor: string; textColor: string}> = {
  [VehicleTriageComplexity.EASY]: {backgroundColor: bg.positiveSecondary, textColor: content.actionPrimary},
  [VehicleTriageComplexity.MEDIUM]: {backgroundColor: bg.warningSecondary, textColor: content.warningPrimary},
  [VehicleTriageComplexity.HARD]: {backgroundColor: bg.dangerSecondary, textColor: content.dangerPrimary},
};

export const getTriageComplexityStyles = (level: VehicleTriageComplexity) =>
  stylesByComplexity[level] ?? {backgroundColor: bg.neutralSecondary, textColor: content.primary};
