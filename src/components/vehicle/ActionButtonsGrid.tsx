import chunk from 'lodash/chunk';
import {Children, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SIZE_DEFAULT} from '../RoundIcon';

const buttonsPerRowByVariant = {default: 4, compact: 5};
const MAX_BUTTON_COUNT_FOR_SINGLE_ROW = 5;

interface ActionButtonsGridProps {
  /** Children that are null or false don't take up a cell. */
  children?: ReactNode;
  variant?: keyof typeof buttonsPerRowByVariant;
}

export function ActionButtonsGrid({children, variant = 'default'}: ActionButtonsGridProps) {
  const buttons = Children.toArray(children);
  const rowSize = buttons.length <= MAX_BUTTON_COUNT_FOR_SINGLE_ROW ? buttons.length : buttonsPerRowByVariant[variant];
  return chunk(buttons, rowSize).map((row, rowIndex) => (
    <View key={rowIndex} style={styles.row}>
      {Array.from({length: rowSize}, (_, column) => (
        <View key={column} style={[styles.cell, column > 0 && styles.notFirst]}>
          {row[column]}
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around'},
  cell: {width: SIZE_DEFAULT, marginBottom: 6},
  notFirst: {marginLeft: 8},
});
