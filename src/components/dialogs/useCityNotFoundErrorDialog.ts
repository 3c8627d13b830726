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
  // `initial: false` also opens the settings screen behind the city selection, so that the back button leads there.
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
