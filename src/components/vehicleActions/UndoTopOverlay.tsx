import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {RootState} from '../../rdx/rootState';
import {useLastDefined} from '../../utils/hooks/useLastDefined';
import {TopOverlayNotification, type TopOverlayNotificationVariant} from '../notices/TopOverlayNotification';

interface UndoTopOverlayProps {
  /** Gives the code of the vehicle for as long as the action can be undone. */
  selectUuid: (state: RootState) => string | undefined;
  /** Shown with the code as `vehicleId`. */
  titleIntlId: string;
  variant?: TopOverlayNotificationVariant;
  /** While it cannot be taken back yet. */
  isPending?: boolean;
  onUndo: () => void;
  makeDismissAction: () => UnknownAction;
}

/** Tells what was done with which vehicle, and takes it back for as long as it shows. Each vehicle has its own banner. */
export function UndoTopOverlay({
  selectUuid,
  titleIntlId,
  variant,
  isPending,
  onUndo,
  makeDismissAction,
}: UndoTopOverlayProps) {
  const store = useStore<RootState>();
  const lastUuid = useSelector(selectUuid);
  const shownUuid = useLastDefined(lastUuid);

  const dismiss = () => {
    // The next vehicle may have come while this banner slid out.
    if (selectUuid(store.getState()) === shownUuid) store.dispatch(makeDismissAction());
  };
  return (
    shownUuid && (
      <TopOverlayNotification
        key={shownUuid}
        variant={variant}
        isVisible={lastUuid === shownUuid}
        titleIntlId={titleIntlId}
        titleIntlValues={{vehicleId: shownUuid}}
        buttonTextIntlId={$tk.views.UndoPopup.undo}
        buttonPending={isPending}
        onButtonPress={onUndo}
        onTimerExpired={dismiss}
      />
    )
  );
}
