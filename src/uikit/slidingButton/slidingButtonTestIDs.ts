export const slidingButtonTestIDs = {
  SlidingButton: {
    animatedButtonView: 'plenar.testID.SlidingButton.animatedButtonView',
    cursorAnimatedView: 'plenar.testID.SlidingButton.cursorAnimatedView',
  },
} as const;
