import {useEffect} from 'react';
import {useIntl} from 'react-intl';
import {combineLatest} from 'rxjs';

import {pendingWrites$, postponedAction$} from '../../rdx/helpers/pendingWrites';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {useDialog} from './useDialog';
import {useFormatTitleWithTarget} from './useFormatTitleWithTarget';

/** Shows which requests the app is waiting for, for example before it logs the worker out. */
export function PendingWritesDialog() {
  const {formatMessage} = useIntl();
  const formatTitleWithTarget = useFormatTitleWithTarget();
  const {show, closeAll} = useDialog();

  useEffect(() => {
    const subscription = combineLatest([postponedAction$, pendingWrites$]).subscribe(([postponedAction, writes]) => {
      closeAll();
      if (!postponedAction || !writes.length) return;
      const requests = writes.map(({titleIntlId, names}) =>
        formatTitleWithTarget(titleIntlId, names.map(name => formatMessage({id: name})).join(', ')),
      );
      show({
        titleIntlId: postponedAction.titleIntlId,
        message: formatMessage({id: $tk.views.PendingWritesDialog.message}, {requests: requests.join('\n')}),
        buttonIntl: $tk.global.cancel,
        onButtonPress: postponedAction.cancel,
      });
    });
    return () => subscription.unsubscribe();
  }, [formatMessage, formatTitleWithTarget, show, closeAll]);
  // If the session ends in the meantime, the action must not affect the next worker.
  useUnmount(() => postponedAction$.value?.cancel());
  return null;
}
