import {useEffect} from 'react';
import {useIntl} from 'react-intl';

import {navigationService} from '../../app/navigation/navigationService';
import {getErrorCode, isCityNotFoundCode} from '../../rdx/api/ErrorResponse';
import {useDialog} from './useDialog';

interface CityNotFoundErrorDialogOptions {
  error?: Error | null;
  dismissError?: () => void;
}

function openCitySelection(): void {
  // `initial: false` opens the settings behind this screen. Without it, the back button would have nowhere to go.
  const params = {screen: 'ActiveCityChangeScreen', initial: false};
  navigationService.navigate('MainStack', {screen: 'SettingsStack', params});
}

/** If the server doesn't know the worker's city, shows a dialog that lets the worker choose another one. */
export function useCityNotFoundErrorDialog({error, dismissError}: CityNotFoundErrorDialogOptions): void {
  const {show} = useDialog();
  const {locale} = useIntl();
  useEffect(() => {
    if (!isCityNotFoundCode(getErrorCode(error))) return;
    const texts = $tk.global.cityNotFound;
    show({
      titleIntlId: texts.title,
      messageIntlId: texts.message,
      primaryButtonIntl: texts.button,
      onPrimaryButtonPress: () => {
        dismissError?.();
        openCitySelection();
      },
      buttonIntl: $tk.actions.dismiss,
      onButtonPress: dismissError,
    });
  }, [show, locale, error, dismissError]);
}
