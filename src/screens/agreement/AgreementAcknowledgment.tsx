import {useSelector} from 'react-redux';

import {selectIsAppDisabled} from '../../rdx/appState/selectors';
import {selectFirstPendingAgreementDocumentList} from '../../rdx/profile/selectors';
import {SessionSelectors} from '../../session/SessionSelectors';
import {createLazyComponent} from '../../utils/createLazyComponent';

// Loaded on demand, because most workers have no pending document at startup and the HTML renderer is large.
const AgreementDialog = createLazyComponent(async () => (await import('./AgreementDialog')).AgreementDialog);

/** Shows the first pending document on top of the whole app until the worker responds to it. */
export function AgreementAcknowledgment() {
  const isPending = !!useSelector(selectFirstPendingAgreementDocumentList);
  // A session can end without a logout. In that case, pending documents must not block the login screen.
  const isLoggedIn = useSelector(SessionSelectors.selectIsUserLoggedIn);
  const isAppDisabled = useSelector(selectIsAppDisabled);
  return isPending && isLoggedIn && !isAppDisabled ? <AgreementDialog /> : null;
}
