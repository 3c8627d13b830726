/**
 * Estimated difficulty of a repair, as judged during triage.
 */
export const VehicleTriageComplexity = {
  EASY: 'easy',
  MEDIUM: 'medium',
  HARD: 'hard',
} as const;
export type VehicleTriageComplexity = (typeof VehicleTriageComplexity)[keyof typeof VehicleTriageComplexity];
