import {useContext, useMemo} from 'react';

import {useUnmount} from '../../utils/hooks/useUnmount';
import {DialogContext} from './DialogContext';
import {InfoDialog, type InfoDialogProps} from './InfoDialog';

/** Dialogs with the same title and message get the same ID, so they never open twice. */
const getDialogId = ({titleIntlId, title, messageIntlId, message}: InfoDialogProps) =>
  `${titleIntlId ?? title ?? ''}|${messageIntlId ?? message ?? ''}`;

/**
 * Shows and closes dialogs. When the component unmounts, all of its dialogs close. With an `idPrefix`, they stay
 * separate from dialogs of other components that have the same title and message.
 */
export function useDialog(idPrefix = '') {
  const stack = useContext(DialogContext);
  const dialogs = useMemo(() => {
    const open = new Set<string>();
    const closeById = (id: string) => {
      open.delete(id);
      stack.close(id);
    };
    return {
      show(options: InfoDialogProps) {
        const id = idPrefix + getDialogId(options);
        const closeAfter = (action?: () => void) => () => {
          action?.();
          closeById(id);
        };
        // Move the ID to the end if the dialog is already open, because `close` closes the last one.
        open.delete(id);
        open.add(id);
        stack.show({
          id,
          element: (
            <InfoDialog
              key={id}
              {...options}
              isVisible
              onPrimaryButtonPress={closeAfter(options.onPrimaryButtonPress)}
              onButtonPress={closeAfter(options.onButtonPress)}
              onBackPress={options.onBackPress && closeAfter(options.onBackPress)}
            />
          ),
        });
      },
      /** Closes the dialog that this component showed last. */
      close() {
        const last = [...open].at(-1);
        if (last !== undefined) closeById(last);
      },
      closeAll: () => open.forEach(closeById),
    };
  }, [stack, idPrefix]);
  useUnmount(dialogs.closeAll);
  return dialogs;
}
