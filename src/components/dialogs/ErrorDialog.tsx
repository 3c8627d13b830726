import {Colors} from '../../uikit';
import {InfoDialog, type InfoDialogProps} from './InfoDialog';

const icons: Record<string, Pick<InfoDialogProps, 'iconName' | 'iconTint' | 'iconBackgroundColor'> | undefined> = {
  error: {iconName: 'alert', iconTint: Colors.red500, iconBackgroundColor: Colors.red100},
  // Yellow in both themes, so the glyph stays dark.
  warning: {iconName: 'error', iconTint: Colors.static.content.primaryDark, iconBackgroundColor: Colors.yellow200},
};

export interface ErrorDialogProps extends Pick<
  InfoDialogProps,
  'isVisible' | 'buttonIntl' | 'primaryButtonIntl' | 'onPrimaryButtonPress'
> {
  errorType?: string;
  errorTitleIntl?: string;
  errorMessageIntl?: string;
  errorMessage?: string;
  onDialogButtonPress?: () => void;
}

export const ErrorDialog = ({
  errorType = 'error',
  errorTitleIntl,
  errorMessageIntl,
  errorMessage,
  onDialogButtonPress,
  ...rest
}: ErrorDialogProps) => (
  <InfoDialog
    {...rest}
    {...icons[errorType]}
    titleIntlId={errorTitleIntl}
    messageIntlId={errorMessageIntl}
    message={errorMessage}
    onButtonPress={onDialogButtonPress}
  />
);
