import {Colors} from '../../uikit';
import {InfoDialog, type InfoDialogProps} from './InfoDialog';
import {useFormatTitleWithTarget} from './useFormatTitleWithTarget';

const iconPropsByErrorType: Record<
  string,
  Pick<InfoDialogProps, 'iconName' | 'iconTint' | 'iconBackgroundColor'> | undefined
> = {
  error: {iconName: 'alert', iconTint: Colors.red500, iconBackgroundColor: Colors.red100},
  // The background is yellow in both themes, so the icon must always be dark.
  warning: {iconName: 'error', iconTint: Colors.static.content.primaryDark, iconBackgroundColor: Colors.yellow200},
};

export interface ErrorDialogProps extends Pick<
  InfoDialogProps,
  'isVisible' | 'buttonIntl' | 'primaryButtonIntl' | 'onPrimaryButtonPress' | 'onBackPress'
> {
  errorType?: string;
  errorTitleIntl?: string;
  errorMessageIntl?: string;
  errorMessage?: string;
  /**
   * Code of the rejected item, shown after the title. Set it on screens where the worker can scan the next item before
   * the response arrives.
   */
  targetName?: string | null;
  onDialogButtonPress?: () => void;
}

export function ErrorDialog({
  errorType = 'error',
  errorTitleIntl,
  errorMessageIntl,
  errorMessage,
  targetName,
  onDialogButtonPress,
  ...rest
}: ErrorDialogProps) {
  const formatTitleWithTarget = useFormatTitleWithTarget();
  return (
    <InfoDialog
      {...rest}
      {...iconPropsByErrorType[errorType]}
      titleIntlId={formatTitleWithTarget(errorTitleIntl, targetName)}
      messageIntlId={errorMessageIntl}
      message={errorMessage}
      onButtonPress={onDialogButtonPress}
    />
  );
}
