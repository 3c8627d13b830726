import {Colors} from '../../uikit';
import {InfoDialog, type InfoDialogProps} from './InfoDialog';
import {useNamedTitle} from './useNamedTitle';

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
  /** The code of what was refused, where the next ones may be on their way: it follows the title. */
  about?: string | null;
  onDialogButtonPress?: () => void;
}

export function ErrorDialog({
  errorType = 'error',
  errorTitleIntl,
  errorMessageIntl,
  errorMessage,
  about,
  onDialogButtonPress,
  ...rest
}: ErrorDialogProps) {
  const getNamedTitle = useNamedTitle();
  return (
    <InfoDialog
      {...rest}
      {...icons[errorType]}
      titleIntlId={getNamedTitle(errorTitleIntl, about)}
      messageIntlId={errorMessageIntl}
      message={errorMessage}
      onButtonPress={onDialogButtonPress}
    />
  );
}
