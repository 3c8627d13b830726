/*
 * Answers the map library's native calls from the device's current place and a fixed zoom, with no
 * real map behind them. Answers go through `device.later`; the log and URL parameter functions do
 * nothing.
 */
import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

/**
 * The reported zoom stays the same, and a cluster is said to expand two levels further in, at 14 +
 * 2 = 16.
 */
const ZOOM = 14;

/** The map library's modules. What its views tell by themselves stands in createViewTree.ts. */
export const map = (device: Device): NativeModules => {
  // Longitude comes first. As a function, it reads `device.place` anew for each answer.
  const getCenter = () => [device.place.longitude, device.place.latitude];
  return {
    MLRNCameraModule: {setStop: () => device.later(null)},
    MLRNMapViewModule: {
      getCenter: () => device.later(getCenter),
      getZoom: () => device.later(ZOOM),
      getViewState: () => device.later(() => ({center: getCenter(), zoom: ZOOM, bearing: 0, pitch: 0})),
      setSourceVisibility: () => device.later(null),
    },
    MLRNGeoJSONSourceModule: {getClusterExpansionZoom: () => device.later(ZOOM + 2)},
    MLRNTransformRequestModule: {addUrlSearchParam() {}, removeUrlSearchParam() {}},
    MLRNLogModule: {onLog: () => ({remove() {}}), setLogLevel() {}},
    MLRNImagesModule: {},
    MLRNLocationModule: {},
    MLRNNetworkModule: {},
    MLRNOfflineModule: {},
    MLRNStaticMapModule: {},
    MLRNVectorSourceModule: {},
  };
};
