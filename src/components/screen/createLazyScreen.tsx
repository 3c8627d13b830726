import {type ComponentType, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Spinner} from '../../uikit';
import {createLazyComponent} from '../../utils/createLazyComponent';

/**
 * Delay before the spinner appears. Most screens load faster than this, so showing the spinner at once would only cause
 * flicker.
 */
const SPINNER_DELAY_MS = 300;

function LoadingScreen() {
  const [isSpinnerVisible, setIsSpinnerVisible] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSpinnerVisible(true), SPINNER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    isSpinnerVisible && (
      <View style={styles.screen}>
        <Spinner size={36} />
      </View>
    )
  );
}

/** Creates a screen whose code is loaded when the screen is first shown. Shows a spinner if that takes long. */
export const createLazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> => createLazyComponent(load, <LoadingScreen />);

const styles = StyleSheet.create({screen: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
