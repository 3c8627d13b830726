import {useNavigation} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';

import {AppScreen} from '../../components/screen/AppScreen';
import {Section} from '../../components/screen/Section';
import {Text} from '../../uikit';
import {AboutAndAccountSection} from './AboutAndAccountSection';
import {PreferencesSection} from './PreferencesSection';
import {ProfileSection} from './ProfileSection';
import {SwitchesSection} from './SwitchesSection';
import {ThemeSwitcher} from './ThemeSwitcher';

export function SettingsScreen() {
  const navigation = useNavigation();
  return (
    <AppScreen headingIntlId={$tk.views.Profile.title} navigation={navigation}>
      <ScrollView testID={$tid.screens.SettingsScreen.scrollView} contentContainerStyle={styles.content}>
        <ProfileSection />
        <SwitchesSection />
        <Section>
          <Text type="HeadingS" intlId={$tk.views.Profile.theme.title} />
          <ThemeSwitcher />
        </Section>
        <PreferencesSection />
        <AboutAndAccountSection />
      </ScrollView>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flexGrow: 1}});
