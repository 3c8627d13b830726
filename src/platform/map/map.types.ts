import type {
  CircleLayerSpecification,
  FillLayerSpecification,
  LineLayerSpecification,
  SymbolLayerSpecification,
} from '@maplibre/maplibre-gl-style-spec';
import type {Feature, FeatureCollection} from 'geojson';
import type {ReactElement, ReactNode, Ref} from 'react';

/** Longitude first, as in the map style specification. */
export type LngLat = [lng: number, lat: number];

export interface MapCameraPosition {
  center: LngLat;
  zoom: number;
}

export type MapPadding = number | [top: number, right: number, bottom: number, left: number];

/** In the default mode, the map follows the user's position, but keeps its heading and zoom. */
export const FollowUserMode = {Default: 'default'} as const;
export type FollowUserMode = (typeof FollowUserMode)[keyof typeof FollowUserMode];

export interface MapViewHandle {
  getCenter(): Promise<LngLat>;
  getZoom(): Promise<number>;
}

export interface MapCameraHandle {
  flyTo(stop: {center: LngLat; zoom: number; duration: number}): void;
  fitBounds(southWest: LngLat, northEast: LngLat, options: {padding: MapPadding; duration: number}): void;
  /** Rotates the map so that north is up, and removes any tilt. */
  resetHeading(): void;
}

export interface MapCanvasProps {
  /** Changing the URL replaces the style, but keeps all sources and layers. */
  styleUrl: string;
  map?: Ref<MapViewHandle | null>;
  camera?: Ref<MapCameraHandle>;
  initialCenter: LngLat;
  initialZoom: number;
  minZoom?: number;
  followUserMode?: FollowUserMode;
  /** Position that the camera follows if `followUserMode` is set. */
  userPosition?: LngLat;
  /** Called when the user moves the map while it's following their position. */
  onFollowEnd?(): void;
  /** Called when the map is shown for the first time. */
  onLoad?(): void;
  /** Called if this device can't display maps. The canvas then shows a message. */
  onUnavailable?(): void;
  /** Called repeatedly while the camera moves. */
  onCameraChange?(camera: MapCameraPosition): void;
  /** Called for presses that weren't handled by a source. */
  onPress?(event: {lngLat: LngLat}): void;
  testID?: string;
  children?: ReactNode;
}

export interface MapSourceProps {
  id: string;
  data: FeatureCollection;
  cluster?: boolean;
  clusterRadius?: number;
  clusterMaxZoom?: number;
  /** How far simplified shapes may deviate from the original, in pixels. */
  tolerance?: number;
  /**
   * Called with the pressed features of this source. If several sources were pressed, only the topmost one with a
   * handler is called. Features in the same layer are sorted from top to bottom, but on Android, the layers themselves
   * can be in any order.
   */
  onPress?(features: Feature[]): void;
  /** How far from a feature a press still counts, in pixels. */
  hitSlop?: number;
  children?: ReactNode;
}

type LayerWithoutSource<Layer> = Omit<Layer, 'source' | 'source-layer' | 'metadata'>;

export type MapLayerProps = (
  | LayerWithoutSource<CircleLayerSpecification>
  | LayerWithoutSource<FillLayerSpecification>
  | LayerWithoutSource<LineLayerSpecification>
  | LayerWithoutSource<SymbolLayerSpecification>
) & {
  /**
   * ID of the layer directly above this one. If several layers have the same `beforeId`, the one added last is on top.
   */
  beforeId?: string;
};

export interface MapMarkerProps {
  id: string;
  lngLat: LngLat;
  /** Part of the marker that is placed at `lngLat`. Defaults to the center. */
  anchor?: 'center' | 'bottom';
  /**
   * A view that is shown on top of all map layers. On Android, only this element's own `onPress` is called, not the
   * `onPress` of views inside it.
   */
  children: ReactElement<{onPress?: () => void}>;
}
