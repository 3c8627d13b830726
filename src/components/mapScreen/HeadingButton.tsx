import {useIntl} from 'react-intl';

import {useMapViewContext} from '../map/MapViewContext';
import {MapControlButton} from './MapControlButton';

export function HeadingButton() {
  const {formatMessage} = useIntl();
  const {resetHeading} = useMapViewContext();
  return (
    <MapControlButton
      iconName="north"
      accessibilityLabel={formatMessage({id: $tk.iconButtons.northUp})}
      onPress={resetHeading}
    />
  );
}
