import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {useNavigation} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import type {MapBottomSheetContentItem} from '../../components/mapScreen/MapBottomSheetContentItem';
import {removeSelectedSpotAction} from '../../rdx/deploy/spots/actions';
import {
  selectIsSelectedSpotLockedByUser,
  selectSelectedSpot,
  selectSelectedSpotPhotos,
} from '../../rdx/deploy/spots/selectors';
import {SpotDetails} from './SpotDetails';

export function useSpotDetailsSheet(): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const spot = useSelector(selectSelectedSpot);
  const isLocked = useSelector(selectIsSelectedSpotLockedByUser);
  const photos = useSelector(selectSelectedSpotPhotos);
  const openPhoto = (initialIndex: number) => {
    const mediaList = photos.map(mediaUri => ({mediaUri, title: spot?.name}));
    if (mediaList.length) navigation.navigate('MediaViewerScreen', {mediaList, initialIndex});
  };
  return {
    visible: spot !== null,
    renderContent: ({isBottomSheetScrollable}) => (
      <BottomSheetScrollView scrollEnabled={isBottomSheetScrollable}>
        <SpotDetails spot={spot} onSpotImagePress={openPhoto} />
      </BottomSheetScrollView>
    ),
    onClosePress: isLocked ? undefined : () => dispatch(removeSelectedSpotAction()),
  };
}
