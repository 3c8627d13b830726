import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';

/** A flattened style for each state of a control. */
export type StateStyleMap<State extends string, Style = TextStyle | ViewStyle> = Record<State, Style>;

export type StateTransition<State extends string> = {from: State; to: State};

export const isInstantTransition = <State extends string>(
  {from, to}: StateTransition<State>,
  instantTransitions?: readonly StateTransition<State>[],
): boolean => !!instantTransitions?.some(instant => instant.from === from && instant.to === to);

export const extendAnimationStyles = <State extends string, Style extends TextStyle | ViewStyle>(
  styles: StateStyleMap<State, Style>,
  extraStyle: StyleProp<Style>,
): StateStyleMap<State, Style> => {
  const extended = {...styles};
  for (const state of Object.keys(styles) as State[]) {
    extended[state] = {...styles[state], ...(StyleSheet.flatten(extraStyle) as Style)};
  }
  return extended;
};
