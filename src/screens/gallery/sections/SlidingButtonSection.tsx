import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Button, Colors, Text} from '../../../uikit';
import {SlidingButton, type SlidingButtonRef} from '../../../uikit/slidingButton/SlidingButton';

export function SlidingButtonSection() {
  const [result, setResult] = useState('not dragged');
  const [finalAnimations, setFinalAnimations] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);
  const button = useRef<SlidingButtonRef>(null);
  return (
    <View style={styles.screen}>
      <Text type="HeadingS" testID="gallery.slidingButton.result">
        {result}
      </Text>
      <Text testID="gallery.slidingButton.finalAnimations">{`Came to rest: ${finalAnimations}`}</Text>
      <Text>{isTouched ? 'touched' : 'not touched'}</Text>
      <SlidingButton
        ref={button}
        title="Slide to confirm"
        subtitle="or let go before the middle"
        isLoading={isLoading}
        disabled={isDisabled}
        onGestureEnd={isConfirmed => setResult(isConfirmed ? 'confirmed' : 'not confirmed')}
        onFinalAnimationEnd={() => setFinalAnimations(count => count + 1)}
        onGestureActivationChange={setIsTouched}
        testID="gallery.slidingButton"
      />
      <Button type="Secondary" testID="gallery.slidingButton.reset" onPress={() => button.current?.reset()}>
        Reset
      </Button>
      <Button
        type="Secondary"
        testID="gallery.slidingButton.loading"
        onPress={() => setIsLoading(wasLoading => !wasLoading)}
      >
        {isLoading ? 'Stop loading' : 'Load'}
      </Button>
      <Button
        type="Secondary"
        testID="gallery.slidingButton.disabled"
        onPress={() => setIsDisabled(wasDisabled => !wasDisabled)}
      >
        {isDisabled ? 'Enable' : 'Disable'}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', padding: 24, gap: 16, backgroundColor: Colors.layer.floor0},
});
