/*
 * Requests the gallery photos each time the screen gains focus and lays out the stored result as a
 * virtualized list of day headings and photo rows. Grouping yields both the rows and one flat
 * photo array, so a tapped photo can open the full-size viewer at its index in that array. The
 * measured width sets the row height, and the row heights give the offsets that the list scrolls
 * by. Focus, pull-to-refresh and the retry button of the error dialog share one load callback.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useMemo} from 'react';
import {useIntl} from 'react-intl';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {TouchableArea} from '../../../components/buttons/TouchableArea';
import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../../components/screen/AppScreen';
import {RefreshControl} from '../../../components/screen/RefreshControl';
import {deploySessionGetGalleryPhotos} from '../../../rdx/deploy/deploySession/actions';
import {
  selectDeploySessionGalleryPhotos,
  selectDeploySessionGetGalleryPhotosError,
  selectIsDeploySessionGetGalleryPhotosInProgress,
} from '../../../rdx/deploy/deploySession/selectors';
import {Colors, FontTypes, Image, Text, useLayoutSize} from '../../../uikit';
import {type GalleryRow, groupPhotosByDay, PHOTOS_PER_ROW} from './groupPhotosByDay';
import {createDeployPhotoScreenNavigationProps} from './photoRoutes';

const PHOTO_MARGIN = 4;
const DAY_HEADING_MARGINS = {marginTop: 16, marginBottom: 4};
const intlIds = $tk.views.DeployGalleryPhotosScreen;

/** Shows all photos from the city's deploy sessions, grouped by day. */
export function DeployGalleryPhotosScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const {fontScale} = useWindowDimensions();
  // The width is 0 until the first layout pass. The list waits for a real value, because a width
  // of 0 would give a negative photo size.
  const [{width = 0}, onLayout] = useLayoutSize();
  const storedPhotos = useSelector(selectDeploySessionGalleryPhotos);
  const isLoading = useSelector(selectIsDeploySessionGetGalleryPhotosInProgress);
  const error = useSelector(selectDeploySessionGetGalleryPhotosError);
  // Works on copies, so the objects in the store stay unchanged while the gray-out flag is cleared
  // for the gallery and the viewer. Without the memo, each render would create new rows and
  // rebuild all layouts below.
  const {rows, photos} = useMemo(
    () => groupPhotosByDay(storedPhotos.map(photo => ({...photo, is_gray_out: false}))),
    [storedPhotos],
  );
  // The void operator discards the dispatch result, because a focus effect may return only
  // undefined or a cleanup function. The callback must keep its identity, since a new one would
  // run the effect again while the screen is focused.
  const load = useCallback(() => void dispatch(deploySessionGetGalleryPhotos.request()), [dispatch]);
  useFocusEffect(load);

  // If a row held 3 photos, a width of 360 would give a row height of 120 and a photo size of 112,
  // with a margin of 4 on each side.
  const rowHeight = width / PHOTOS_PER_ROW;
  const photoSize = rowHeight - 2 * PHOTO_MARGIN;
  // The heading text grows with the system font scale, so its height must too. A line height of 24
  // at scale 1.5 gives 36, and 56 with both margins.
  const dayTextHeight = FontTypes.BodyMAccent.lineHeight * fontScale;
  const dayHeight = dayTextHeight + DAY_HEADING_MARGINS.marginTop + DAY_HEADING_MARGINS.marginBottom;
  // The list needs all row heights in advance. Otherwise, a quick scroll would stop at the last row rendered so far.
  const rowLayouts = useMemo(() => {
    // A running sum: a heading of 56 followed by two rows of 120 gets the offsets 0, 56 and 176.
    let offset = 0;
    return rows.map((row, index) => {
      const layout = {length: 'label' in row ? dayHeight : rowHeight, offset, index};
      offset += layout.length;
      return layout;
    });
  }, [rows, dayHeight, rowHeight]);

  const renderRow = ({item}: {item: GalleryRow}) => {
    if ('label' in item) {
      return (
        <Text type="BodyMAccent" style={[styles.day, {height: dayTextHeight}]}>
          {item.label}
        </Text>
      );
    }
    // The first index of a row counts in the flat photo array, so column 2 of a row that starts at
    // 6 opens photo 8.
    return (
      <View style={styles.row}>
        {item.photos.map(({id, photo_url}, column) => (
          <TouchableArea
            key={`${id} ${photo_url}`}
            accessibilityLabel={formatMessage({id: $tk.views.DeployPhotoDetailsScreen.title})}
            onPress={() =>
              navigation.navigate(
                'DeployPhotoScreen',
                createDeployPhotoScreenNavigationProps({photos, initialIndex: item.firstIndex + column}),
              )
            }
            style={styles.photo}
          >
            <Image uri={photo_url} resizeMode="cover" style={{width: photoSize, height: photoSize}} />
          </TouchableArea>
        ))}
      </View>
    );
  };

  return (
    <View style={styles.screen}>
      <AppScreen
        headingIntlId={intlIds.title}
        actionButtonIcon="arrow-left"
        onActionButtonPress={() => navigation.goBack()}
      >
        <View style={styles.list} onLayout={onLayout}>
          {width > 0 && (
            <FlatList
              data={rows}
              renderItem={renderRow}
              // By default, the list renders ten screen heights of rows in advance, and would download all photos in
              // them.
              windowSize={3}
              getItemLayout={(_data, index) => rowLayouts[index]!}
              keyExtractor={row => ('label' in row ? row.label : String(row.firstIndex))}
              refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
            />
          )}
        </View>
      </AppScreen>
      <DismissibleErrorDialog
        error={error}
        primaryButtonIntl={$tk.actions.tryAgain}
        onPrimaryButtonPress={load}
        buttonIntl={$tk.actions.back}
        onDismiss={() => navigation.goBack()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  list: {flex: 1, marginHorizontal: 12},
  day: {...DAY_HEADING_MARGINS, marginHorizontal: PHOTO_MARGIN},
  row: {flexDirection: 'row'},
  photo: {margin: PHOTO_MARGIN, backgroundColor: Colors.bg.neutralSecondary},
});
