import {useIsFocused, useNavigation} from '@react-navigation/native';
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';

interface StatisticsDetailsFrameProps {
  heading?: string;
  headingIntlId?: string;
  /** Runs when the screen opens, and again when it changes. */
  load: () => void;
  isLoading: boolean;
  error: Error | null;
  /** Without it "Dismiss" goes back, and the next opening clears the error. */
  onErrorDismiss?: () => void;
  children: ReactNode;
}

/** A screen that shows one answer, asked for when it opens. */
export function StatisticsDetailsFrame({
  heading,
  headingIntlId,
  load,
  isLoading,
  error,
  onErrorDismiss,
  children,
}: StatisticsDetailsFrameProps) {
  const {goBack} = useNavigation();
  // The dialog must not stay over the screen to which it has led back.
  const isFocused = useIsFocused();
  // Until then the store holds what an earlier opening left, its error too.
  const [isRequested, setIsRequested] = useState(false);
  useEffect(() => {
    load();
    setIsRequested(true);
  }, [load]);
  return (
    <AppScreen
      heading={heading}
      headingIntlId={headingIntlId}
      actionButtonIcon="arrow-left"
      onActionButtonPress={goBack}
    >
      <DismissibleErrorDialog
        error={isRequested && isFocused ? error : null}
        errorType={onErrorDismiss && 'error'}
        onDismiss={onErrorDismiss ?? goBack}
      />
      <View style={styles.content}>
        {isRequested && children}
        {isLoading && <LoadingOverlay />}
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
