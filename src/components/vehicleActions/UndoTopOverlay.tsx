import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {RootState} from '../../rdx/rootState';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {TopOverlayNotification, type TopOverlayNotificationVariant} from '../notices/TopOverlayNotification';

interface UndoTopOverlayProps {
  /** Returns the UUID of the vehicle that the banner is about, or undefined to hide the banner. */
  selectUuid: (state: RootState) => string | undefined;
  /** ID of a message with the placeholder `{vehicleId}`, which is replaced with the UUID. */
  titleIntlId: string;
  variant?: TopOverlayNotificationVariant;
  /**
   * True while the action can't be undone yet. The banner then stays open and shows a spinner instead of the button.
   */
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
  const shownUuid = useLastDefinedValue(lastUuid);

  const dismiss = () => {
    // The worker may have handled another vehicle while this banner was sliding out. Don't dismiss the new banner.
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
