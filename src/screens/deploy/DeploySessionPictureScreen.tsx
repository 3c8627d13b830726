import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useIntl} from 'react-intl';
import {Image, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import howToPark from '../../assets/images/how_to_park.png';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {HintModal} from '../../components/modals/HintModal';
import {PhotoCamera} from '../../components/photos/PhotoCamera';
import {deploySessionSetConfirmationPhoto} from '../../rdx/deploy/deploySession/actions';
import {Colors, Text} from '../../uikit';

const intlIds = $tk.views.DeploySessionPictureScreen;

function HowToParkHint() {
  const {formatMessage} = useIntl();
  return (
    <HintModal
      isWholeClickable
      size={22}
      color={Colors.white}
      title={formatMessage({id: intlIds.howToParkTitle})}
      text={formatMessage({id: intlIds.howToParkText})}
      modalChildren={
        <View style={styles.illustration}>
          <Image source={howToPark} resizeMode="cover" style={styles.picture} />
        </View>
      }
    >
      <Text type="BodyMRegular" color={Colors.white} intlId={intlIds.howToParkLabel} />
    </HintModal>
  );
}

/** Lets the worker take a photo that shows how the session's vehicles are parked. */
export function DeploySessionPictureScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const [error, setError] = useState<Error>();

  const savePhoto = (uri: string) => {
    // Discard the photo if the worker has left the screen before it was ready.
    if (!navigation.isFocused()) return;
    dispatch(deploySessionSetConfirmationPhoto({fileName: `deploy_photo_${Date.now()}.jpg`, uri}));
    navigation.navigate('DeploySessionConfirmScreen');
  };
  return (
    <View style={styles.screen} testID={$tid.screens.DeploySessionPictureScreen.root}>
      <PhotoCamera
        onBackPress={() => navigation.goBack()}
        headerRight={<HowToParkHint />}
        onTakePicture={savePhoto}
        onTakePictureError={thrown => setError(thrown as Error)}
      />
      <DismissibleErrorDialog error={error} onDismiss={() => setError(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  illustration: {aspectRatio: 2},
  picture: {width: '100%', height: '100%'},
});
