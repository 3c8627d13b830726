export interface GeoPosition {
  lat: number;
  lng: number;
}

const METERS_PER_DEGREE = 111_320;

/**
 * Random number generator that always returns the same sequence for the same name. Use a separate name for each set of
 * sample data, so changing one set doesn't change the others.
 */
export class SeededRandom {
  private state = 2166136261;

  constructor(name: string) {
    for (const char of name) this.state = Math.imul(this.state ^ char.charCodeAt(0), 16777619);
  }

  /** Returns a number from 0 (inclusive) to 1 (exclusive). */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  integer(min: number, max: number): number {
    return min + Math.floor(this.next() * (max - min + 1));
  }

  pick<T>(list: readonly T[]): T {
    return list[this.integer(0, list.length - 1)]!;
  }

  /** Returns a random position within the radius, evenly distributed over the circle. */
  pickPositionNear(center: GeoPosition, radiusMeters: number): GeoPosition {
    const angle = this.next() * 2 * Math.PI;
    const degrees = (Math.sqrt(this.next()) * radiusMeters) / METERS_PER_DEGREE;
    const round = (value: number) => Math.round(value * 1e6) / 1e6;
    return {
      lat: round(center.lat + degrees * Math.sin(angle)),
      lng: round(center.lng + (degrees * Math.cos(angle)) / Math.cos((center.lat * Math.PI) / 180)),
    };
  }
}
