import {useMapViewContext} from '../map/MapViewContext';
import {MapControlButton} from './MapControlButton';

export function HeadingButton() {
  const {resetHeading} = useMapViewContext();
  return <MapControlButton iconName="north" labelIntlId={$tk.iconButtons.northUp} onPress={resetHeading} />;
}
