import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {MediaCarousel} from '../../components/media/MediaCarousel';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
import {StatusBar} from '../../components/screen/StatusBar';
import {Colors, Text} from '../../uikit';
import {formatRelativeTime} from '../../utils/formatRelativeTime';

export function MediaViewerScreen() {
  const navigation = useNavigation();
  const {mediaList, initialIndex = 0} = useRoute<RouteProp<AppParamList, 'MediaViewerScreen'>>().params;
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const {width} = useWindowDimensions();
  const intl = useIntl();
  const current = mediaList.at(currentIndex);
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar themeBehaviour="always-light" />
      <AppBarTransparent
        accent={Accent.LIGHT}
        headingIntlId={current?.titleIntlId}
        heading={current?.title}
        actionButtonIcon="arrow-left"
        onActionButtonPress={() => navigation.goBack()}
      />
      <MediaCarousel
        media={mediaList.map(({mediaUri}) => ({mediaUri}))}
        initialIndex={initialIndex}
        onChange={setCurrentIndex}
        width={width}
        isGesturesEnabled
      />
      <View style={styles.footer}>
        {!!current?.timestamp && (
          <Text type="BodyMRegular" color={Colors.white}>
            {formatRelativeTime(intl, current.timestamp)}
          </Text>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.black},
  footer: {minHeight: 100, paddingHorizontal: 24, paddingVertical: 16},
});
