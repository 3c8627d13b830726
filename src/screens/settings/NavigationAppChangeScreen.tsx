import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {useErrorDialog} from '../../components/dialogs/useErrorDialog';
import {setExternalMapApplicationAction} from '../../rdx/externalMapsApp/actions';
import type {NavigationAppId} from '../../rdx/externalMapsApp/NavigationAppId';
import {getNavigationAppName, isNavigationAppInstalled} from '../../rdx/externalMapsApp/navigationApps';
import {getAvailableMapsApps, getSelectedMapsApp} from '../../rdx/externalMapsApp/selectors';
import {SingleChoiceScreen} from './SingleChoiceScreen';

export function NavigationAppChangeScreen() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const {showErrorDialog, closeErrorDialog} = useErrorDialog();
  const availableApps = useSelector(getAvailableMapsApps);
  const selectedApp = useSelector(getSelectedMapsApp);
  const choose = async (app: NavigationAppId) => {
    if (await isNavigationAppInstalled(app)) {
      dispatch(setExternalMapApplicationAction(app));
      return;
    }
    showErrorDialog(null, {
      titleIntlId: $tk.global.openNavigationAppErrorTitle,
      messageIntlId: formatMessage({id: $tk.global.openNavigationAppErrorMessage}, {name: getNavigationAppName(app)}),
      primaryButtonIntl: $tk.actions.ok,
      onBackPress: closeErrorDialog,
    });
  };
  return (
    <SingleChoiceScreen
      headingIntlId={$tk.views.Profile.navigationapp}
      items={availableApps.map(value => ({value, label: getNavigationAppName(value)}))}
      selected={selectedApp}
      onSelect={choose}
      testID={$tid.screens.NavigationAppScreen.view}
    />
  );
}
