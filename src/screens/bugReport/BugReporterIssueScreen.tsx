import type {StackScreenProps} from '@react-navigation/stack';
import {setStringAsync} from 'expo-clipboard';
import {useRef, useState} from 'react';
import {useStore} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {BugReporterServiceClient} from '../../bugReporter/client/BugReporterServiceClient';
import {createAttachments} from '../../bugReporter/client/createAttachments';
import {getErrorMessage} from '../../bugReporter/client/getErrorMessage';
import {ServiceDeskAttachmentError} from '../../bugReporter/client/ServiceDeskAttachmentError';
import {BugReporterIssueView} from '../../bugReporter/form/BugReporterIssueView';
import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {useErrorDialog} from '../../components/dialogs/useErrorDialog';
import {useFormattedError} from '../../components/dialogs/useFormattedError';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {useSnackBarContext} from '../../components/notices/useSnackBarContext';
import {withSnackBarProvider} from '../../components/notices/withSnackBarProvider';
import {otaUpdates} from '../../platform/updates';
import {showFailureAction} from '../../rdx/failures/actions';
import type {RootState} from '../../rdx/rootState';
import {crashReporter} from '../../utils/crashReporter';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {preventReload} from '../../utils/preventReload';
import {getAppVersionInfo} from './getAppVersionInfo';
import {getRetractedStoreState} from './getRetractedStoreState';
import {initServiceDeskBackend} from './initServiceDeskBackend';

const intlIds = $tk.views.BugReporterIssueScreen;
const doNothing = () => {};

/** Lets the worker send a bug report to the operator's service desk, with screenshots and a copy of the store. */
function BugReportScreen({navigation, route: {params}}: StackScreenProps<AppParamList, 'BugReporterIssueScreen'>) {
  const store = useStore<RootState>();
  // Created here instead of at startup, because most sessions don't need it.
  const [service] = useState(() => new BugReporterServiceClient([initServiceDeskBackend(store)]));
  const [description, setDescription] = useState('');
  const [screenshotUris, setScreenshotUris] = useState(params?.screenshotUris ?? []);
  const [isSent, setIsSent] = useState(false);
  const [sendError, setSendError] = useState<Error>();
  const isClosed = useRef(false);
  useUnmount(() => {
    isClosed.current = true;
  });
  const {formatError} = useFormattedError();
  const {showErrorDialog, closeErrorDialog} = useErrorDialog();
  const {showSnackBar} = useSnackBarContext();

  // If only the files couldn't be attached, sending the report again would create a second ticket.
  const isTicketCreated = sendError instanceof ServiceDeskAttachmentError;

  const send = async () => {
    // The worker may close the form before the report has been sent.
    const allowReload = preventReload();
    try {
      const attachments = createAttachments({
        screenshotUris,
        reduxStoreState: getRetractedStoreState(store.getState()),
        deviceInfo: {...otaUpdates.getDebugContext(), ...(await getAppVersionInfo())},
      });
      await service.sendIssueReport({description, attachments, backend: 'ServiceDesk'});
      setIsSent(true);
    } catch (caught) {
      const error = caught instanceof Error ? caught : new Error(getErrorMessage(caught));
      if (isClosed.current) {
        store.dispatch(showFailureAction({titleIntlId: $tk.views.Profile.bugButton, names: [], error}));
      } else {
        setSendError(error);
      }
      crashReporter.captureException(new Error(`Error trying report bug via Bug Button: ${error.message}`));
    } finally {
      allowReload();
    }
  };

  const copyDebugData = async () => {
    try {
      const data = {reduxStoreState: getRetractedStoreState(store.getState()), deviceInfo: await getAppVersionInfo()};
      await setStringAsync(JSON.stringify(data, null, 2));
      showSnackBar({messageIntlId: intlIds.debugDataCopied});
    } catch (error) {
      // Android's clipboard rejects text that is too long.
      showErrorDialog(error as Error, {buttonIntl: $tk.actions.dismiss, onButtonPress: closeErrorDialog});
    }
  };

  return (
    <>
      <BottomModalWithButton
        isVisible={isSent}
        iconName="check-strong"
        titleIntlId={intlIds.sentTitle}
        descriptionIntlId={intlIds.sentMessage}
        buttonPrimaryTitleIntl={$tk.actions.done}
        onButtonPrimaryPress={navigation.goBack}
      />
      <ErrorDialog
        isVisible={!!sendError}
        errorTitleIntl={intlIds.errorTitle}
        errorMessageIntl={formatError(sendError)}
        buttonIntl={isTicketCreated ? $tk.actions.back : $tk.actions.dismiss}
        onDialogButtonPress={isTicketCreated ? navigation.goBack : () => setSendError(undefined)}
      />
      <BugReporterIssueView
        issueType="generic"
        description={description}
        setDescription={setDescription}
        screenshotUris={screenshotUris}
        setScreenshotUris={setScreenshotUris}
        onPressClose={navigation.goBack}
        onPressHelp={doNothing}
        onPressShare={copyDebugData}
        onPressEditScreenshot={mediaUri => navigation.navigate('MediaViewerScreen', {mediaList: [{mediaUri}]})}
        onPressSendReport={send}
      />
    </>
  );
}

export const BugReporterIssueScreen = withSnackBarProvider(BugReportScreen, {bottomOffset: 160});
