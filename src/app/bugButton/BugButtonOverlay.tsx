import {useRef, useState, useSyncExternalStore} from 'react';
import {useSelector} from 'react-redux';

import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {viewShotRef} from '../../components/layers/viewShotRef';
import {selectIsBugButtonVisible} from '../../rdx/bugButton/selectors';
import {selectIsBugButtonEnabled} from '../../rdx/charger/selectors';
import {Colors} from '../../uikit';
import {vibrate} from '../../uikit/helpers/vibrate';
import {createLazyComponent} from '../../utils/createLazyComponent';
import {navigationRef} from '../navigation/navigationRef';
import {navigationService} from '../navigation/navigationService';

const BugButton = createLazyComponent(async () => (await import('../../bugReporter/button/BugButton')).BugButton);

function subscribeToNavigation(onChange: () => void) {
  const removers = [navigationRef.addListener('ready', onChange), navigationRef.addListener('state', onChange)];
  return () => removers.forEach(remove => remove());
}
const isBugReportScreenOpen = () => navigationService.isCurrentStack('BugReporterIssueScreen');

async function captureScreenshots(): Promise<string[]> {
  if (!viewShotRef.current) throw new Error('There is nothing to take a picture of');
  const {captureViewWithMapsAndCameras} = await import('../../platform/captureView');
  const uris = await captureViewWithMapsAndCameras(viewShotRef.current);
  if (!uris.every(Boolean)) throw new Error('The capture gave no picture');
  return uris;
}

/** The bug button. Render it outside of `BugButtonViewShot` to keep it out of the screenshots. */
export function BugButtonOverlay() {
  const isEnabled = useSelector(selectIsBugButtonEnabled);
  const isVisible = useSelector(selectIsBugButtonVisible);
  const isReportOpen = useSyncExternalStore(subscribeToNavigation, isBugReportScreenOpen);
  const [hasFailed, setHasFailed] = useState(false);
  const isCapturing = useRef(false);

  const report = async () => {
    if (isCapturing.current) return;
    isCapturing.current = true;
    vibrate();
    try {
      const screenshotUris = await captureScreenshots();
      navigationService.navigate('BugReporterIssueScreen', {issueType: 'generic', screenshotUris});
    } catch {
      setHasFailed(true);
    }
    isCapturing.current = false;
  };

  if (!isEnabled || !isVisible || isReportOpen) return null;
  return (
    <>
      <BugButton onPress={report} iconName="bug-filled" iconColor={Colors.red700} />
      <ErrorDialog
        isVisible={hasFailed}
        errorTitleIntl={$tk.errors.errorTitle}
        errorMessageIntl={$tk.views.BugButtonOverlay.screenshootErrorMessage}
        buttonIntl={$tk.actions.dismiss}
        onDialogButtonPress={() => setHasFailed(false)}
      />
    </>
  );
}
