import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {navigateToCollectionMapScreen} from '../../app/navigation/navigateToCollectionMapScreen';
import {navigationService} from '../../app/navigation/navigationService';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {useHardwareBackPress} from '../../components/screen/useHardwareBackPress';
import {clearActiveNavigationStateAction} from '../../rdx/tasksNavigation/actions';
import {selectIsActiveNavigationComplete} from '../../rdx/tasksNavigation/selectors';
import {Button, Text} from '../../uikit';
import {TasksNavigationCompleteIllustration, TasksNavigationEndIllustration} from './illustrations';

const intlIds = $tk.views.TasksNavigationEndScreen;

export function TasksNavigationEndScreen() {
  const dispatch = useDispatch();
  const {height} = useWindowDimensions();
  const isStoredNavigationComplete = useSelector(selectIsActiveNavigationComplete);
  // Keep the first value, because the finished navigation is removed from the store when the configuration reloads.
  const [isComplete] = useState(isStoredNavigationComplete);
  const createReport = () => {
    navigationService.navigate('MainStack', {screen: 'BatteryInventoryStack'});
    dispatch(clearActiveNavigationStateAction());
  };
  const endSession = () => {
    navigateToCollectionMapScreen();
    dispatch(clearActiveNavigationStateAction());
    return true;
  };
  useHardwareBackPress(endSession);
  const Illustration = isComplete ? TasksNavigationCompleteIllustration : TasksNavigationEndIllustration;
  return (
    <AppScreen headingIntlId={$tk.global.vehicleTaskType.battery_swap}>
      <ScrollView contentContainerStyle={styles.content}>
        {/* Make the illustration smaller on small phones, so that the text is visible without scrolling. */}
        <Illustration height={Math.min(400, 0.45 * height)} />
        <Text type="HeadingM" style={styles.title} intlId={isComplete ? intlIds.onCompleteTitle : intlIds.title} />
        <Text type="BodyMRegular" style={styles.message} intlId={intlIds.message} />
      </ScrollView>
      <Footer style={styles.buttons}>
        <Button intlId={$tk.actions.createReport} iconName="arrow-down" onPress={createReport} />
        <Button type="Secondary" intlId={$tk.actions.endSession} onPress={endSession} />
      </Footer>
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24, paddingBottom: 16},
  title: {marginTop: 20, marginBottom: 8, textAlign: 'center'},
  message: {textAlign: 'center'},
  buttons: {gap: 12},
});
