import type * as MapEngine from 'maplibre-gl';
import type {
  GeoJSONSource,
  GeoJSONSourceSpecification,
  LayerSpecification,
  Map as GlMap,
  MapMouseEvent,
  StyleSpecification,
} from 'maplibre-gl';

import {retryRequest} from '../../utils/retryRequest';
import {diffMapData} from './diffMapData';
import type {MapLayerProps, MapSourceProps} from './map.types';

const STYLE_RETRY_DELAY_MS = 2000;

interface SourcePressHandler {
  onPress: NonNullable<MapSourceProps['onPress']>;
  hitSlop: number;
}

interface AppSource {
  data: MapSourceProps['data'];
  /** What the engine has; behind `data` while a style is loading. */
  renderedData: MapSourceProps['data'];
  pressHandler?: SourcePressHandler;
}

async function loadStyle(url: string): Promise<StyleSpecification> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The map's style was answered with ${response.status}`);
  return response.json();
}

type LayerStyle = Pick<MapLayerProps, 'paint' | 'layout' | 'filter'>;

/** Keeps what the app has put on a browser's map, through every change of style. */
export class BrowserMap {
  private readonly sources = new Map<string, AppSource>();
  private readonly layers = new Map<string, {source: string; layerStyle: LayerStyle}>();
  /** Sources whose data the engine does not have yet, the oldest change first. */
  private readonly changedSourceIds = new Set<string>();
  private renderingSourceId?: string;
  private isStyleLoaded = false;
  private isRemoved = false;
  private waiting: (() => void)[] = [];
  private styleUrl?: string;

  constructor(
    readonly engine: typeof MapEngine,
    readonly map: GlMap,
    private readonly addAccessToken: (url: string) => string,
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

  /** Runs a change at once, or as soon as the style can take it. */
  runWhenStyleLoaded(change: () => void) {
    if (this.isRemoved) return;
    if (this.isStyleLoaded) change();
    else this.waiting.push(change);
  }

  /** The engine itself would ask for a style only once, and a lost answer would leave no map. */
  async setStyle(url: string) {
    if (url === this.styleUrl) return;
    this.styleUrl = url;
    const isLatestStyle = () => !this.isRemoved && url === this.styleUrl;
    const style = await retryRequest(
      () => (isLatestStyle() ? loadStyle(this.addAccessToken(url)) : Promise.resolve(undefined)),
      {
        retries: Infinity,
        getDelay: () => STYLE_RETRY_DELAY_MS,
      },
    );
    if (style && isLatestStyle())
      this.map.setStyle(style, {transformStyle: (old, next) => this.keepAppLayers(old, next)});
  }

  private keepAppLayers(old: StyleSpecification | undefined, next: StyleSpecification): StyleSpecification {
    if (!old) return next;
    const own = Object.entries(old.sources).filter(([id]) => this.sources.has(id));
    return {
      ...next,
      sources: {...next.sources, ...Object.fromEntries(own)},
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

  /** The engine draws a source only when it has read all that came before, so each waits until the last is on screen. */
  private readonly renderChanges = () => {
    if (
      !this.isStyleLoaded ||
      (this.renderingSourceId &&
        this.map.getSource(this.renderingSourceId) &&
        !this.map.isSourceLoaded(this.renderingSourceId))
    )
      return;
    this.renderingSourceId = undefined;
    for (const id of this.changedSourceIds) {
      this.changedSourceIds.delete(id);
      const source = this.sources.get(id);
      const drawn = this.map.getSource<GeoJSONSource>(id);
      if (!source || !drawn || source.renderedData === source.data) continue;
      const diff = diffMapData(source.renderedData, source.data);
      source.renderedData = source.data;
      if (diff && !diff.add?.length && !diff.remove?.length) continue;
      if (diff) drawn.updateData(diff);
      else drawn.setData(source.data);
      this.renderingSourceId = id;
      return;
    }
  };

  setPressHandler(id: string, pressHandler: SourcePressHandler | undefined) {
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
      layerStyle: {paint, layout, filter: 'filter' in layer ? layer.filter : undefined} as LayerStyle,
    });
    this.runWhenStyleLoaded(() => this.map.addLayer(layer, beforeId));
  }

  setLayerStyle(id: string, layerStyle: LayerStyle) {
    const layer = this.layers.get(id);
    if (!layer) return;
    const old = layer.layerStyle;
    layer.layerStyle = layerStyle;
    if (old.paint === layerStyle.paint && old.layout === layerStyle.layout && old.filter === layerStyle.filter) return;
    this.runWhenStyleLoaded(() => {
      const {map} = this;
      const changed = <Group extends object>(before: Group = {} as Group, after: Group = {} as Group) =>
        Object.keys({...before, ...after}).map(key => [key, after[key as keyof Group]] as const);
      for (const [name, value] of changed(old.paint, layerStyle.paint))
        map.setPaintProperty(id, name as never, value as never);
      for (const [name, value] of changed(old.layout, layerStyle.layout))
        map.setLayoutProperty(id, name as never, value as never);
      if (old.filter !== layerStyle.filter) map.setFilter(id, layerStyle.filter as Parameters<GlMap['setFilter']>[1]);
    });
  }

  removeLayer(id: string) {
    this.layers.delete(id);
    this.runWhenStyleLoaded(() => this.map.getLayer(id) && this.map.removeLayer(id));
  }

  /** Gives the press to the topmost source that takes presses; false when there is none. */
  handlePress({point, originalEvent}: MapMouseEvent): boolean {
    // Markers are views of their own, though the browser reports their presses to the map as well.
    if ((originalEvent.target as Element | null)?.closest('.maplibregl-marker')) return true;
    const getHitSlop = (source: string) => this.sources.get(source)?.pressHandler?.hitSlop;
    const findLayerIds = (isIncluded: (slop: number) => boolean) =>
      [...this.layers].flatMap(([id, {source}]) => {
        const slop = getHitSlop(source);
        return slop !== undefined && isIncluded(slop) && this.map.getLayer(id) ? [id] : [];
      });
    const maxHitSlop = Math.max(0, ...[...this.sources.values()].map(({pressHandler: press}) => press?.hitSlop ?? 0));
    let features = this.map.queryRenderedFeatures(point, {layers: findLayerIds(() => true)});
    const top = features[0] && getHitSlop(features[0].source);
    // What has a margin is small and lies on top: a near miss of it counts more than a hit on the ground below.
    if (!top && maxHitSlop > 0) {
      const near = this.map.queryRenderedFeatures(
        [
          [point.x - maxHitSlop, point.y - maxHitSlop],
          [point.x + maxHitSlop, point.y + maxHitSlop],
        ],
        {layers: findLayerIds(slop => slop > 0)},
      );
      if (near.length) features = near;
    }
    const pressedSource = features[0]?.source;
    if (!pressedSource) return false;
    this.sources.get(pressedSource)?.pressHandler?.onPress(features.filter(({source}) => source === pressedSource));
    return true;
  }

  remove() {
    this.isRemoved = true;
    this.waiting = [];
    this.map.remove();
  }
}
