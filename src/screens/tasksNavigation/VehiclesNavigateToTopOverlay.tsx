import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useFormattedError} from '../../components/dialogs/useFormattedError';
import {ErrorTopOverlay} from '../../components/notices/ErrorTopOverlay';
import {TopOverlayNotification} from '../../components/notices/TopOverlayNotification';
import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {centerMapOnLocationAction} from '../../rdx/collection/actions';
import {dismissGetVehiclesErrorAction} from '../../rdx/tasksNavigation/actions';
import {isNoTasksError} from '../../rdx/tasksNavigation/isNoTasksError';
import {
  selectActiveNavigationVehiclesList,
  selectNavigationVehiclesRequestError,
} from '../../rdx/tasksNavigation/selectors';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';

function NewVehicleNotification() {
  const dispatch = useDispatch();
  const vehicles = useSelector(selectActiveNavigationVehiclesList);
  const [known, setKnown] = useState<readonly CollectableVehicle[]>([]);
  const [announced, setAnnounced] = useState<CollectableVehicle>();
  if (vehicles !== known) {
    const knownIds = new Set(known.map(({vehicle_id: id}) => id));
    const newVehicle = vehicles.find(({vehicle_id: id}) => !knownIds.has(id));
    setKnown(vehicles);
    if (newVehicle) setAnnounced(newVehicle);
  }
  const shown = useLastDefinedValue(announced);
  const show = () => {
    if (shown?.lat && shown.lng) dispatch(centerMapOnLocationAction({lat: shown.lat, lng: shown.lng}));
  };
  return (
    <TopOverlayNotification
      variant="action"
      isVisible={announced !== undefined}
      titleIntlId={$tk.views.TasksNavigationMapScreen.newVehicleNavigateTo}
      titleIntlValues={{vehicleName: shown?.name ?? ''}}
      buttonTextIntlId={$tk.actions.show}
      onButtonPress={show}
      onTimerExpired={() => setAnnounced(undefined)}
    />
  );
}

/** Shows banners for new vehicles, for an area without tasks, and for failed requests. */
export function VehiclesNavigateToTopOverlay() {
  const dispatch = useDispatch();
  const {formatError} = useFormattedError();
  const error = useSelector(selectNavigationVehiclesRequestError);
  const noTasksMessage = isNoTasksError(error) ? formatError(error) : undefined;
  // Keep the last text. Each poll clears the error, but the text must stay visible while the banner slides out.
  const shownNoTasksMessage = useLastDefinedValue(noTasksMessage);
  const dismiss = () => dispatch(dismissGetVehiclesErrorAction());
  return (
    <>
      <NewVehicleNotification />
      <TopOverlayNotification
        variant="action"
        isVisible={noTasksMessage !== undefined}
        titleText={shownNoTasksMessage}
        onTimerExpired={dismiss}
      />
      <ErrorTopOverlay error={noTasksMessage === undefined ? error : undefined} dismiss={dismiss} />
    </>
  );
}
