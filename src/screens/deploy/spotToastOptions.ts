/** Places the toast below the app bar. */
export const NEW_SPOTS_NOTIFICATION_OFFSET_TOP = 128;
export const NEW_SPOTS_NOTIFICATION_DURATION = 3500;

export const spotToastOptions = {
  position: 'top',
  topOffset: NEW_SPOTS_NOTIFICATION_OFFSET_TOP,
  visibilityTime: NEW_SPOTS_NOTIFICATION_DURATION,
} as const;
