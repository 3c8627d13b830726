import {useSelector} from 'react-redux';

import {selectIsAppDisabled} from '../../rdx/appState/selectors';
import {selectFirstPendingAgreementDocumentList} from '../../rdx/profile/selectors';
import {SessionSelectors} from '../../session/SessionSelectors';
import {lazyComponent} from '../../utils/lazyComponent';

// Few starts have a document to show, and reading HTML takes much code.
const AgreementDialog = lazyComponent(async () => (await import('./AgreementDialog')).AgreementDialog);

/** Asks the worker for an answer to the first pending document, over the whole app. */
export function AgreementAcknowledgment() {
  const isPending = !!useSelector(selectFirstPendingAgreementDocumentList);
  // A session may end without a logout; its documents must not bar the way to the login.
  const isLoggedIn = useSelector(SessionSelectors.selectIsUserLoggedIn);
  const isAppDisabled = useSelector(selectIsAppDisabled);
  return isPending && isLoggedIn && !isAppDisabled ? <AgreementDialog /> : null;
}
