import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';

interface StatisticsDetailsLayoutProps {
  heading?: string;
  headingIntlId?: string;
  /** Fetches the data. Called when the screen opens, and again when a different function is passed. */
  load: () => void;
  isLoading: boolean;
  /** Dismissing the error closes the screen. The error itself is cleared the next time the screen opens. */
  error: Error | null;
  children: ReactNode;
}

/** Layout for screens that send a single request when they open, and show its response. */
export function StatisticsDetailsLayout({
  heading,
  headingIntlId,
  load,
  isLoading,
  error,
  children,
}: StatisticsDetailsLayoutProps) {
  const {goBack} = useNavigation();
  // Don't show anything before the first request, because the store may contain data or an error from an earlier visit.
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
      <DismissibleErrorDialog error={isRequested ? error : null} onDismiss={goBack} />
      <View style={styles.content}>
        {isRequested && children}
        {isLoading && <LoadingOverlay />}
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
