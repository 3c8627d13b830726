import {useWindowDimensions} from 'react-native';

const MAX_SMALL_DEVICE_HEIGHT = 700;

export const useDeviceSize = () => ({isSmallDevice: useWindowDimensions().height <= MAX_SMALL_DEVICE_HEIGHT});
