import {useNavigation} from '@react-navigation/native';
import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {Section} from '../../components/screen/Section';
import {useLanguage} from '../../i18n/useLanguage';
import {useActiveCity} from '../../rdx/activeCity/useActiveCity';
import {getNavigationAppName} from '../../rdx/externalMapsApp/navigationApps';
import {getSelectedMapsApp} from '../../rdx/externalMapsApp/selectors';
import {ListItem} from '../../uikit';

export function PreferencesSection() {
  const {navigate} = useNavigation();
  const {formatMessage} = useIntl();
  const activeCity = useActiveCity();
  const language = useLanguage();
  const navigationApp = useSelector(getSelectedMapsApp);
  const intlIds = $tk.views.Profile;
  const ids = $tid.screens.SettingsScreen;
  const row = {subtitlePosition: 'above', right: 'chevron-right'} as const;
  return (
    <Section>
      <ListItem
        {...row}
        title={activeCity?.label ?? formatMessage({id: intlIds.defaultActiveCityOptionName})}
        subtitleIntlId={intlIds.activeCity}
        onPress={() => navigate('ActiveCityChangeScreen')}
        testID={ids.activeCitySelector}
      />
      <ListItem
        {...row}
        title={language?.label}
        subtitleIntlId={$tk.global.language}
        onPress={() => navigate('LanguageChangeScreen')}
        testID={ids.languageSelector}
      />
      <ListItem
        {...row}
        title={getNavigationAppName(navigationApp)}
        subtitleIntlId={intlIds.navigationapp}
        hideDivider
        onPress={() => navigate('NavigationAppChangeScreen')}
        testID={ids.navigationAppSelector}
      />
    </Section>
  );
}
