import {type ComponentType, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Spinner} from '../../uikit';
import {lazyComponent} from '../../utils/lazyComponent';

/** Most code comes sooner, and a spinner would only flash. */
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

/** A screen whose code is loaded when it is first shown; a spinner turns while a slow network brings it. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> =>
  lazyComponent(load, <LoadingScreen />);

const styles = StyleSheet.create({screen: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
