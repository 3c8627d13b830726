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

const STYLE_RETRY_MS = 2000;

interface PressableSource {
  onPress: NonNullable<MapSourceProps['onPress']>;
  hitSlop: number;
}

interface OwnSource {
  data: MapSourceProps['data'];
  /** What the engine has; behind `data` while a style is loading. */
  drawn: MapSourceProps['data'];
  press?: PressableSource;
}

async function loadStyle(url: string): Promise<StyleSpecification> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The map's style was answered with ${response.status}`);
  return response.json();
}

type LayerLook = Pick<MapLayerProps, 'paint' | 'layout' | 'filter'>;

/** Keeps what the app has put on a browser's map, through every change of style. */
export class BrowserMap {
  private readonly sources = new Map<string, OwnSource>();
  private readonly layers = new Map<string, {source: string; look: LayerLook}>();
  /** Sources whose data the engine does not have yet, the oldest change first. */
  private readonly changed = new Set<string>();
  private drawing?: string;
  private isStyleLoaded = false;
  private isRemoved = false;
  private waiting: (() => void)[] = [];
  private styleUrl?: string;

  constructor(
    readonly engine: typeof MapEngine,
    readonly map: GlMap,
    private readonly addAccess: (url: string) => string,
  ) {
    map.on('styledataloading', () => (this.isStyleLoaded = false));
    map.on('render', () => this.changed.size > 0 && this.drawChanges());
    map.on('style.load', () => {
      this.isStyleLoaded = true;
      const waiting = this.waiting;
      this.waiting = [];
      for (const change of waiting) change();
    });
  }

  /** Runs a change at once, or as soon as the style can take it. */
  whenReady(change: () => void) {
    if (this.isRemoved) return;
    if (this.isStyleLoaded) change();
    else this.waiting.push(change);
  }

  /** The engine itself would ask for a style only once, and a lost answer would leave no map. */
  async setStyle(url: string) {
    if (url === this.styleUrl) return;
    this.styleUrl = url;
    const isWanted = () => !this.isRemoved && url === this.styleUrl;
    const style = await retryRequest(() => (isWanted() ? loadStyle(this.addAccess(url)) : Promise.resolve(undefined)), {
      retries: Infinity,
      getDelay: () => STYLE_RETRY_MS,
    });
    if (style && isWanted()) this.map.setStyle(style, {transformStyle: (old, next) => this.carryOver(old, next)});
  }

  private carryOver(old: StyleSpecification | undefined, next: StyleSpecification): StyleSpecification {
    if (!old) return next;
    const own = Object.entries(old.sources).filter(([id]) => this.sources.has(id));
    return {
      ...next,
      sources: {...next.sources, ...Object.fromEntries(own)},
      layers: [...next.layers, ...old.layers.filter(({id}) => this.layers.has(id))],
    };
  }

  addSource(id: string, options: Omit<GeoJSONSourceSpecification, 'type' | 'data'>, data: MapSourceProps['data']) {
    this.sources.set(id, {data, drawn: data});
    this.whenReady(() => this.map.addSource(id, {...options, type: 'geojson', data}));
  }

  setData(id: string, data: MapSourceProps['data']) {
    const source = this.sources.get(id);
    if (!source || source.data === data) return;
    source.data = data;
    this.changed.add(id);
    this.whenReady(this.drawChanges);
  }

  /** The engine draws a source only when it has read all that came before, so each waits until the last is on screen. */
  private readonly drawChanges = () => {
    if (
      !this.isStyleLoaded ||
      (this.drawing && this.map.getSource(this.drawing) && !this.map.isSourceLoaded(this.drawing))
    )
      return;
    this.drawing = undefined;
    for (const id of this.changed) {
      this.changed.delete(id);
      const source = this.sources.get(id);
      const drawn = this.map.getSource<GeoJSONSource>(id);
      if (!source || !drawn || source.drawn === source.data) continue;
      const diff = diffMapData(source.drawn, source.data);
      source.drawn = source.data;
      if (diff && !diff.add?.length && !diff.remove?.length) continue;
      if (diff) drawn.updateData(diff);
      else drawn.setData(source.data);
      this.drawing = id;
      return;
    }
  };

  setPress(id: string, press: PressableSource | undefined) {
    const source = this.sources.get(id);
    if (source) source.press = press;
  }

  removeSource(id: string) {
    for (const [layer, {source}] of this.layers) if (source === id) this.removeLayer(layer);
    this.sources.delete(id);
    this.whenReady(() => this.map.getSource(id) && this.map.removeSource(id));
  }

  addLayer(layer: LayerSpecification & {source: string}, beforeId: string | undefined) {
    const {paint, layout} = layer;
    this.layers.set(layer.id, {
      source: layer.source,
      look: {paint, layout, filter: 'filter' in layer ? layer.filter : undefined} as LayerLook,
    });
    this.whenReady(() => this.map.addLayer(layer, beforeId));
  }

  setLook(id: string, look: LayerLook) {
    const layer = this.layers.get(id);
    if (!layer) return;
    const old = layer.look;
    layer.look = look;
    if (old.paint === look.paint && old.layout === look.layout && old.filter === look.filter) return;
    this.whenReady(() => {
      const {map} = this;
      const changed = <Group extends object>(before: Group = {} as Group, after: Group = {} as Group) =>
        Object.keys({...before, ...after}).map(key => [key, after[key as keyof Group]] as const);
      for (const [name, value] of changed(old.paint, look.paint))
        map.setPaintProperty(id, name as never, value as never);
      for (const [name, value] of changed(old.layout, look.layout))
        map.setLayoutProperty(id, name as never, value as never);
      if (old.filter !== look.filter) map.setFilter(id, look.filter as Parameters<GlMap['setFilter']>[1]);
    });
  }

  removeLayer(id: string) {
    this.layers.delete(id);
    this.whenReady(() => this.map.getLayer(id) && this.map.removeLayer(id));
  }

  /** Gives the press to the topmost source that takes presses; false when there is none. */
  press({point, originalEvent}: MapMouseEvent): boolean {
    // Markers are views of their own, though the browser reports their presses to the map as well.
    if ((originalEvent.target as Element | null)?.closest('.maplibregl-marker')) return true;
    const slopOf = (source: string) => this.sources.get(source)?.press?.hitSlop;
    const layersWhere = (isMeant: (slop: number) => boolean) =>
      [...this.layers].flatMap(([id, {source}]) => {
        const slop = slopOf(source);
        return slop !== undefined && isMeant(slop) && this.map.getLayer(id) ? [id] : [];
      });
    const widest = Math.max(0, ...[...this.sources.values()].map(({press}) => press?.hitSlop ?? 0));
    let features = this.map.queryRenderedFeatures(point, {layers: layersWhere(() => true)});
    const top = features[0] && slopOf(features[0].source);
    // What has a margin is small and lies on top: a near miss of it counts more than a hit on the ground below.
    if (!top && widest > 0) {
      const near = this.map.queryRenderedFeatures(
        [
          [point.x - widest, point.y - widest],
          [point.x + widest, point.y + widest],
        ],
        {layers: layersWhere(slop => slop > 0)},
      );
      if (near.length) features = near;
    }
    const winner = features[0]?.source;
    if (!winner) return false;
    this.sources.get(winner)?.press?.onPress(features.filter(({source}) => source === winner));
    return true;
  }

  remove() {
    this.isRemoved = true;
    this.waiting = [];
    this.map.remove();
  }
}
