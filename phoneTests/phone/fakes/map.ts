import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

const MAP_ZOOM = 14;

/** Fakes for the map library's modules. createViewTree.ts fires the events of the library's views. */
export const createFakeMap = (device: Device): NativeModules => {
  const getCenter = () => [device.position.longitude, device.position.latitude];
  return {
    MLRNCameraModule: {setStop: () => device.resolveLater(null)},
    MLRNMapViewModule: {
      getCenter: () => device.resolveLater(getCenter),
      getZoom: () => device.resolveLater(MAP_ZOOM),
      getViewState: () => device.resolveLater(() => ({center: getCenter(), zoom: MAP_ZOOM, bearing: 0, pitch: 0})),
      setSourceVisibility: () => device.resolveLater(null),
    },
    MLRNGeoJSONSourceModule: {getClusterExpansionZoom: () => device.resolveLater(MAP_ZOOM + 2)},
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
