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

/** Follows the position only; the map keeps its heading and zoom. */
export const FollowUserMode = {Default: 'default'} as const;
export type FollowUserMode = (typeof FollowUserMode)[keyof typeof FollowUserMode];

export interface MapViewHandle {
  getCenter(): Promise<LngLat>;
  getZoom(): Promise<number>;
}

export interface MapCameraHandle {
  flyTo(stop: {center: LngLat; zoom: number; duration: number}): void;
  fitBounds(southWest: LngLat, northEast: LngLat, options: {padding: MapPadding; duration: number}): void;
  /** Turns north up and lies flat. */
  resetHeading(): void;
}

export interface MapCanvasProps {
  /** Address of the style; another one replaces it in place and keeps every source and layer. */
  styleUrl: string;
  map?: Ref<MapViewHandle | null>;
  camera?: Ref<MapCameraHandle>;
  initialCenter: LngLat;
  initialZoom: number;
  minZoom?: number;
  followUserMode?: FollowUserMode;
  /** Where the camera goes while it follows. */
  userPosition?: LngLat;
  /** The user took the map over while it was following. */
  onFollowEnd?(): void;
  /** The map shows for the first time. */
  onLoad?(): void;
  /** This device cannot draw maps, and the canvas says so. */
  onUnavailable?(): void;
  /** Comes with every change of the camera. */
  onCameraChange?(camera: MapCameraPosition): void;
  /** A press that no source took. */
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
  /** Simplifies the shapes by so many pixels. */
  tolerance?: number;
  /**
   * The topmost source with a handler takes the press. The topmost feature of a layer comes first,
   * but a phone does not begin with the topmost layer.
   */
  onPress?(features: Feature[]): void;
  /** The press may miss by so many pixels. */
  hitSlop?: number;
  children?: ReactNode;
}

type WithoutSource<Layer> = Omit<Layer, 'source' | 'source-layer' | 'metadata'>;

export type MapLayerProps = (
  | WithoutSource<CircleLayerSpecification>
  | WithoutSource<FillLayerSpecification>
  | WithoutSource<LineLayerSpecification>
  | WithoutSource<SymbolLayerSpecification>
) & {
  /** The layer goes directly below this one, and so above those that were put there before. */
  beforeId?: string;
};

export interface MapMarkerProps {
  id: string;
  lngLat: LngLat;
  /** What of the view stands at the position; its middle without it. */
  anchor?: 'center' | 'bottom';
  /** A view over the map; it covers every layer. Of the presses inside it, a phone knows only its own `onPress`. */
  children: ReactElement<{onPress?: () => void}>;
}
