import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {RootState} from '../../rdx/rootState';
import {useLastDefined} from '../../utils/hooks/useLastDefined';
import {TopOverlayNotification, type TopOverlayNotificationVariant} from '../notices/TopOverlayNotification';

interface UndoTopOverlayProps {
  /** Returns the vehicle's UUID while the action can be undone. */
  selectUuid: (state: RootState) => string | undefined;
  /** Message ID. The UUID is available in the message as `vehicleId`. */
  titleIntlId: string;
  variant?: TopOverlayNotificationVariant;
  /** True while the undo button can't be used yet. */
  isPending?: boolean;
  onUndo: () => void;
  makeDismissAction: () => UnknownAction;
}

/**
 * Banner that shows which vehicle an action was applied to, with a button to undo it. Each vehicle gets a new banner.
 */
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
    // Another vehicle may have replaced this one while the banner was sliding out.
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
