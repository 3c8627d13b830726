import mapValues from 'lodash/mapValues';
import type * as MapEngine from 'maplibre-gl';
import type {
  GeoJSONSource,
  GeoJSONSourceSpecification,
  LayerSpecification,
  Map as GlMap,
  MapGeoJSONFeature,
  MapMouseEvent,
  StyleSpecification,
} from 'maplibre-gl';

import {diffMapData} from './diffMapData';
import {fetchMapStyle} from './fetchMapStyle';
import type {MapLayerProps, MapSourceProps} from './map.types';

interface SourcePressOptions {
  onPress: NonNullable<MapSourceProps['onPress']>;
  hitSlop: number;
}

interface MapSourceState {
  data: MapSourceProps['data'];
  /** Data that was last passed to the map engine. Differs from `data` while an update is waiting. */
  renderedData: MapSourceProps['data'];
  pressHandler?: SourcePressOptions;
}

type MapLayerStyle = Pick<MapLayerProps, 'paint' | 'layout' | 'filter'>;

/** Sets properties that only the old style has to undefined, which resets them to their defaults. */
const getPropertiesToSet = (old: object = {}, next: object = {}) =>
  Object.entries({...mapValues(old, () => undefined), ...next});

/** Manages the app's sources and layers on a browser map, and keeps them when the style changes. */
export class BrowserMap {
  private readonly sources = new Map<string, MapSourceState>();
  private readonly layers = new Map<string, {source: string; layerStyle: MapLayerStyle}>();
  /** IDs of sources whose latest data hasn't been passed to the engine yet, oldest change first. */
  private readonly changedSourceIds = new Set<string>();
  private renderingSourceId?: string;
  private isStyleLoaded = false;
  private isRemoved = false;
  private waiting: (() => void)[] = [];
  private styleUrl?: string;

  constructor(
    readonly engine: typeof MapEngine,
    readonly map: GlMap,
  ) {
    map.on('styledataloading', () => (this.isStyleLoaded = false));
    map.on('render', () => this.changedSourceIds.size > 0 && this.renderChanges());
    map.on('style.load', () => {
      this.isStyleLoaded = true;
      const waiting = this.waiting;
      this.waiting = [];
      for (const change of waiting) change();
    });
  }

  /** Runs `change` once the style has loaded, or immediately if it already has. */
  runWhenStyleLoaded(change: () => void) {
    if (this.isRemoved) return;
    if (this.isStyleLoaded) change();
    else this.waiting.push(change);
  }

  /** Fetches the style with retries. The engine itself would try only once, and leave the map empty if that failed. */
  async setStyle(url: string) {
    if (url === this.styleUrl) return;
    this.styleUrl = url;
    const style = await fetchMapStyle(url, () => !this.isRemoved && url === this.styleUrl);
    if (style) this.map.setStyle(style, {transformStyle: (old, next) => this.keepAppLayers(old, next)});
  }

  private keepAppLayers(old: StyleSpecification | undefined, next: StyleSpecification): StyleSpecification {
    if (!old) return next;
    const appSources = Object.entries(old.sources).filter(([id]) => this.sources.has(id));
    return {
      ...next,
      sources: {...next.sources, ...Object.fromEntries(appSources)},
      layers: [...next.layers, ...old.layers.filter(({id}) => this.layers.has(id))],
    };
  }

  addSource(id: string, options: Omit<GeoJSONSourceSpecification, 'type' | 'data'>, data: MapSourceProps['data']) {
    this.sources.set(id, {data, renderedData: data});
    this.runWhenStyleLoaded(() => this.map.addSource(id, {...options, type: 'geojson', data}));
  }

  setData(id: string, data: MapSourceProps['data']) {
    const source = this.sources.get(id);
    if (!source || source.data === data) return;
    source.data = data;
    this.changedSourceIds.add(id);
    this.runWhenStyleLoaded(this.renderChanges);
  }

  /**
   * Passes changed sources to the engine one at a time. The engine shows a source only after it has processed all
   * pending changes, so sending them together would delay the first one.
   */
  private readonly renderChanges = () => {
    if (!this.isStyleLoaded) return;
    const renderingId = this.renderingSourceId;
    const isRendering = renderingId && this.map.getSource(renderingId) && !this.map.isSourceLoaded(renderingId);
    if (isRendering) return;
    this.renderingSourceId = undefined;
    for (const id of this.changedSourceIds) {
      this.changedSourceIds.delete(id);
      if (this.renderLatestData(id)) {
        this.renderingSourceId = id;
        return;
      }
    }
  };

  /** Passes the source's latest data to the engine. Returns false if there is nothing to update. */
  private renderLatestData(id: string): boolean {
    const source = this.sources.get(id);
    const engineSource = this.map.getSource<GeoJSONSource>(id);
    if (!source || !engineSource || source.renderedData === source.data) return false;
    const diff = diffMapData(source.renderedData, source.data);
    source.renderedData = source.data;
    if (diff && !diff.add?.length && !diff.remove?.length) return false;
    if (diff) engineSource.updateData(diff);
    else engineSource.setData(source.data);
    return true;
  }

  setPressHandler(id: string, pressHandler: SourcePressOptions | undefined) {
    const source = this.sources.get(id);
    if (source) source.pressHandler = pressHandler;
  }

  removeSource(id: string) {
    for (const [layer, {source}] of this.layers) if (source === id) this.removeLayer(layer);
    this.sources.delete(id);
    this.runWhenStyleLoaded(() => this.map.getSource(id) && this.map.removeSource(id));
  }

  addLayer(layer: LayerSpecification & {source: string}, beforeId: string | undefined) {
    const {paint, layout} = layer;
    this.layers.set(layer.id, {
      source: layer.source,
      layerStyle: {paint, layout, filter: 'filter' in layer ? layer.filter : undefined} as MapLayerStyle,
    });
    this.runWhenStyleLoaded(() => this.map.addLayer(layer, beforeId));
  }

  setLayerStyle(id: string, layerStyle: MapLayerStyle) {
    const layer = this.layers.get(id);
    if (!layer) return;
    const old = layer.layerStyle;
    layer.layerStyle = layerStyle;
    if (old.paint === layerStyle.paint && old.layout === layerStyle.layout && old.filter === layerStyle.filter) return;
    this.runWhenStyleLoaded(() => {
      const {map} = this;
      for (const [name, value] of getPropertiesToSet(old.paint, layerStyle.paint))
        map.setPaintProperty(id, name as never, value as never);
      for (const [name, value] of getPropertiesToSet(old.layout, layerStyle.layout))
        map.setLayoutProperty(id, name as never, value as never);
      if (old.filter !== layerStyle.filter) map.setFilter(id, layerStyle.filter as Parameters<GlMap['setFilter']>[1]);
    });
  }

  removeLayer(id: string) {
    this.layers.delete(id);
    this.runWhenStyleLoaded(() => this.map.getLayer(id) && this.map.removeLayer(id));
  }

  /** Passes the press to the topmost pressed source that has a press handler. Returns false if there is none. */
  handlePress({point, originalEvent}: MapMouseEvent): boolean {
    // The browser also reports presses on markers to the map. Ignore them here, because markers handle their own
    // presses.
    if ((originalEvent.target as Element | null)?.closest('.maplibregl-marker')) return true;
    const features = this.findPressedFeatures(point);
    const pressedSource = features[0]?.source;
    if (!pressedSource) return false;
    this.sources.get(pressedSource)?.pressHandler?.onPress(features.filter(({source}) => source === pressedSource));
    return true;
  }

  /** Returns the pressed features of all sources that have a press handler, from top to bottom. */
  private findPressedFeatures({x, y}: MapMouseEvent['point']): MapGeoJSONFeature[] {
    const getHitSlop = (source: string) => this.sources.get(source)?.pressHandler?.hitSlop ?? 0;
    const pressableLayers = [...this.layers].filter(
      ([id, {source}]) => this.sources.get(source)?.pressHandler && this.map.getLayer(id),
    );
    const pressedFeatures = this.map.queryRenderedFeatures([x, y], {layers: pressableLayers.map(([id]) => id)});

    // Sources with a hit slop contain small items. A press that just misses such an item counts as a press on the item,
    // not on the area below it.
    const smallItemLayers = pressableLayers.filter(([, {source}]) => getHitSlop(source) > 0);
    const isSmallItemPressed = pressedFeatures.length > 0 && getHitSlop(pressedFeatures[0].source) > 0;
    if (isSmallItemPressed || smallItemLayers.length === 0) return pressedFeatures;
    const hitSlop = Math.max(...smallItemLayers.map(([, {source}]) => getHitSlop(source)));
    const nearbyItems = this.map.queryRenderedFeatures(
      [
        [x - hitSlop, y - hitSlop],
        [x + hitSlop, y + hitSlop],
      ],
      {layers: smallItemLayers.map(([id]) => id)},
    );
    return nearbyItems.length > 0 ? nearbyItems : pressedFeatures;
  }

  remove() {
    this.isRemoved = true;
    this.waiting = [];
    this.map.remove();
  }
}
