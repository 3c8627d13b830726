import {useBottomSheet} from '@gorhom/bottom-sheet';
import {useCallback, useMemo} from 'react';
import {useIntl} from 'react-intl';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {useDispatch, useSelector} from 'react-redux';

import {hasSpotLocation} from '../../components/map/spots/spotShapes';
import {useZoomToPosition} from '../../components/mapScreen/useZoomToPosition';
import {SearchField} from '../../components/search/SearchField';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {setSelectedSpotAction} from '../../rdx/deploy/spots/actions';
import {selectSpots} from '../../rdx/deploy/spots/selectors';
import {Colors, Text} from '../../uikit';
import {useDebouncedState} from '../../utils/hooks/useDebouncedState';
import {filterSpots} from './filterSpots';
import {SpotSearchList} from './SpotSearchList';

const intlIds = $tk.views.SpotSearch;
const FILTER_DEBOUNCE_MS = 300;
const closeKeyboard = () => Keyboard.dismiss();

/** Lets the worker search for a spot by name, description or ID. */
export function SpotSearchContent({onSpotSelect}: {onSpotSelect: (spot: DeploymentSpot) => void}) {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const zoomToPosition = useZoomToPosition();
  const {expand, animatedIndex} = useBottomSheet();
  // The keyboard would cover the collapsed sheet. This also blurs the search field, so that the next press on the field
  // expands the sheet again.
  useAnimatedReaction(
    () => animatedIndex.get() <= 0,
    (isCollapsed, wasCollapsed) => {
      if (isCollapsed && wasCollapsed === false) scheduleOnRN(closeKeyboard);
    },
  );
  const spots = useSelector(selectSpots);
  const {value, setValue, debouncedValue} = useDebouncedState('', FILTER_DEBOUNCE_MS);
  const matchingSpots = useMemo(() => filterSpots(spots, debouncedValue), [spots, debouncedValue]);
  const selectSpot = useCallback(
    (spot: DeploymentSpot) => {
      dispatch(setSelectedSpotAction(spot));
      if (hasSpotLocation(spot)) zoomToPosition(spot);
      onSpotSelect(spot);
    },
    [dispatch, onSpotSelect, zoomToPosition],
  );
  return (
    <View style={styles.panel}>
      <View style={styles.search}>
        <Text type="HeadingS" intlId={intlIds.title} />
        <SearchField
          value={value}
          onChange={setValue}
          onClearPress={() => setValue('')}
          // Expand the sheet, because the keyboard would cover a collapsed one.
          onFocus={() => expand()}
          placeholder={formatMessage({id: intlIds.searchPlaceholder})}
        />
        <Text
          type="BodySRegular"
          color={Colors.content.secondary}
          intlId={intlIds.resultsCount}
          intlValues={{count: matchingSpots.length, total: spots.length}}
        />
      </View>
      <SpotSearchList spots={matchingSpots} onSpotSelect={selectSpot} />
    </View>
  );
}

const styles = StyleSheet.create({panel: {flex: 1}, search: {paddingHorizontal: 24, gap: 12}});
