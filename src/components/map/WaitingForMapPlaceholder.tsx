import {Image, StyleSheet} from 'react-native';

import mapPlaceholder from '../../assets/images/map_placeholder.png';
import mapPlaceholderDark from '../../assets/images/map_placeholder_dark.png';
import {useIsDarkMode} from '../screen/useIsDarkMode';

export function WaitingForMapPlaceholder() {
  const isDarkMode = useIsDarkMode();
  return <Image source={isDarkMode ? mapPlaceholderDark : mapPlaceholder} resizeMode="repeat" style={styles.picture} />;
}

const styles = StyleSheet.create({picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'}});
