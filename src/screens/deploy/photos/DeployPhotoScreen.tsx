/*
 * Shows a carousel of photos and derives everything around it from one index. A swipe updates the
 * index, the index gives a session ID, and that ID both selects the session details from the store
 * and triggers a request for them. The heading, the footer and the info button follow the selected
 * session. Until it is there, the footer stays empty and the info button has no handler.
 * Dismissing a request error leaves the screen.
 */
import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {MediaCarousel} from '../../../components/media/MediaCarousel';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {Accent} from '../../../components/screen/Accent';
import {AppBarTransparent} from '../../../components/screen/AppBarTransparent';
import {StatusBar} from '../../../components/screen/StatusBar';
import type {DeploySessionDetail} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {deploySessionGetSessionDetails} from '../../../rdx/deploy/deploySession/actions';
import {
  selectDeploySessionDetails,
  selectDeploySessionGetDetailsError,
  selectIsDeploySessionGetDetailsInProgress,
} from '../../../rdx/deploy/deploySession/selectors';
import type {RootState} from '../../../rdx/rootState';
import {Colors, Text} from '../../../uikit';
import {formatRelativeTime} from '../../../utils/formatRelativeTime';
import {createDeployPhotoDetailsScreenParams} from './photoRoutes';
import {useSessionWorkerName} from './useSessionWorkerName';
import {useSpotName} from './useSpotName';

/**
 * Mounted only once a session exists, so the worker hook gets a defined session here. A missing
 * vehicle list counts as 0 vehicles, and the relative time is left out if there is no creation
 * time.
 */
function DeployPhotoFooter({session}: {session: DeploySessionDetail}) {
  const intl = useIntl();
  const worker = useSessionWorkerName(session);
  // The fragment makes both parts direct children of the footer row, so the texts can fill the
  // width and leave the time at the right edge.
  return (
    <>
      <View style={styles.texts}>
        <Text
          type="BodyMAccent"
          color={Colors.white}
          intlId={$tk.views.DeployPhotoScreen.vehiclesDeployed}
          intlValues={{amount: session.vehicles?.length ?? 0}}
        />
        <Text type="BodyMRegular" color={Colors.white}>
          {worker}
        </Text>
      </View>
      {session.created != null && (
        <Text type="BodyMRegular" color={Colors.white}>
          {formatRelativeTime(intl, session.created * 1000)}
        </Text>
      )}
    </>
  );
}

/** Shows photos of deploy sessions in full size, with details about each session. */
export function DeployPhotoScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {width} = useWindowDimensions();
  const {photos, initialIndex} = useRoute<RouteProp<AppParamList, 'DeployPhotoScreen'>>().params;
  // The route value only sets the start. Later values come from the carousel.
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  // An empty photo list or an index out of range gives undefined here, and the effect below then
  // sends no request.
  const sessionId = photos[currentIndex]?.id;
  const session = useSelector((state: RootState) => selectDeploySessionDetails(state, sessionId));
  const isLoading = useSelector(selectIsDeploySessionGetDetailsInProgress);
  const error = useSelector(selectDeploySessionGetDetailsError);
  const spotName = useSpotName(session);
  // The effect doesn't read the index but depends on it, so each swipe requests the details, even
  // within one session. If photos 3 and 4 both belong to session 12, moving from one to the other
  // sends the request for 12 again.
  useEffect(() => {
    if (sessionId !== undefined) dispatch(deploySessionGetSessionDetails.request({session_id: sessionId}));
  }, [dispatch, sessionId, currentIndex]);
  // The carousel keeps getting the initial index, not the current one, and reports its changes
  // back. The info handler is created only with a session, so the details screen is never opened
  // without one.
  return (
    <View style={styles.screen}>
      <SafeAreaView style={styles.screen}>
        <StatusBar themeBehaviour="always-light" />
        <AppBarTransparent
          accent={Accent.LIGHT}
          heading={spotName}
          actionButtonIcon="arrow-left"
          onActionButtonPress={() => navigation.goBack()}
          secondaryActionButtonIcon="info-filled"
          secondaryActionLabelIntlId={$tk.iconButtons.info}
          onSecondaryActionButtonPress={
            session &&
            (() => navigation.navigate('DeployPhotoDetailsScreen', createDeployPhotoDetailsScreenParams(session)))
          }
        />
        {/* The loading overlay covers only this view, so the back button stays usable. */}
        <View style={styles.screen}>
          <MediaCarousel
            media={photos.map(({photo_url}) => ({mediaUri: photo_url}))}
            initialIndex={initialIndex}
            onChange={setCurrentIndex}
            width={width}
            isGesturesEnabled
          />
          <View style={styles.footer}>{session && <DeployPhotoFooter session={session} />}</View>
          {isLoading && <LoadingOverlay />}
        </View>
      </SafeAreaView>
      <DismissibleErrorDialog error={error} onDismiss={() => navigation.goBack()} />
    </View>
  );
}

/**
 * The black background is shared by the outer view and the safe area, so the insets are black too.
 * The minimum footer height reserves space before the details arrive, which keeps the carousel
 * from shrinking when they fit into it.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.black},
  footer: {minHeight: 100, flexDirection: 'row', gap: 12, paddingHorizontal: 24, paddingVertical: 16},
  texts: {flex: 1},
});
