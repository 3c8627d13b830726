import {readFileSync} from 'node:fs';

import type {RentalCityAreaType} from '../../src/gen/didodoVazaz/enums/RentalCityAreaType';
import type {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';

/** An image in the sprite. Its size is in pixels at a pixel ratio of 1. */
export interface SpriteImage {
  name: string;
  width: number;
  height: number;
  svg: string;
}

const white = '#ffffff';
const darkColor = '#1b2029';

const readIconSvg = (name: string): string => {
  if (name === 'no-parking') {
    return `${readIconSvg('parking')}<path d="M3.5 3.5l17 17" stroke="#c91d2b" stroke-width="6"/><path d="M3 3l18 18" stroke="currentColor" stroke-width="2.4" stroke-linecap="round"/>`;
  }
  const file = readFileSync(require.resolve(`@mdi/svg/svg/${name}.svg`), 'utf8');
  return `<path d="${/ d="([^"]+)"/.exec(file)![1]}"/>`;
};

/** Scales a 24 × 24 drawing to `size` and centers it at the position (x, y). */
const drawGlyph = (content: string, color: string, size: number, x: number, y: number) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" color="${color}" fill="${color}">${content}</g>`;

// These drawings are bolder than those in icon sets, because workers must recognize them at arm's length and in the
// rain.
const vehicleDrawings = {
  scooter: `<g fill="none" stroke="currentColor" stroke-width="2.7" stroke-linecap="round" stroke-linejoin="round">
    <path d="M10.5 3.2h4.2l3.6 12.6M16.6 17.2c-1.6-3-4.2-1.2-5 .9H7.6"/>
    <circle cx="5.4" cy="18.6" r="2.1"/><circle cx="18.8" cy="18.6" r="2.1"/></g>`,
  ebike: `<g fill="none" stroke="currentColor" stroke-width="2.3" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="5.2" cy="15.6" r="4"/><circle cx="18.8" cy="15.6" r="4"/>
    <path d="M5.2 15.6 8.6 8.6h7l-4.2 7zM18.8 15.6 14.9 5h2.8M8.6 8.6 7.8 6.2M6 6.2h3.6"/></g>`,
};

const pinColorsByPriority = {
  low: {body: white, glyph: '#566170', edge: '#7d8896', onBlack: white},
  normal: {body: '#17895a', glyph: white, edge: white, onBlack: '#3ddc97'},
  high: {body: '#ffb020', glyph: darkColor, edge: white, onBlack: '#ffb020'},
  critical: {body: '#d81f30', glyph: white, edge: white, onBlack: '#ff5262'},
};

const vehiclePinSizes = {
  small: {radius: 9, tip: 3, edge: 1.5, glyph: 12.5},
  // Small enough that four task icons fit around the pin's head, 25 pixels from its center.
  medium: {radius: 12, tip: 3, edge: 2, glyph: 17},
  large: {radius: 24, tip: 11, edge: 3, glyph: 32},
};

type PinShape = 'round' | 'square';

/**
 * Returns the outline of a pin whose tip is at the position (0, 0). Scooters have a round pin, e-bikes a square one.
 */
function createPinOutline(shape: PinShape, radius: number, tip: number): string {
  const middle = -(radius + tip);
  const neck = radius * 0.5;
  const point = `M${-neck} ${middle + radius * 0.8}H${neck}L0 0Z`;
  const side = radius * 0.94;
  const corner = radius * 0.42;
  const head =
    shape === 'round'
      ? `M${-radius} ${middle}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0Z`
      : `M${-side + corner} ${middle - side}h${2 * (side - corner)}a${corner} ${corner} 0 0 1 ${corner} ${corner}v${2 * (side - corner)}a${corner} ${corner} 0 0 1 ${-corner} ${corner}h${-2 * (side - corner)}a${corner} ${corner} 0 0 1 ${-corner} ${-corner}v${-2 * (side - corner)}a${corner} ${corner} 0 0 1 ${corner} ${-corner}Z`;
  return `${head}${point}`;
}

interface PinColors {
  body: string;
  edge: string;
  /** Color of an additional outline for pins that workers must not overlook. */
  ring?: string;
}

function createPin(
  shape: PinShape,
  {radius: whole, tip, edge}: (typeof vehiclePinSizes)['small'],
  colors: PinColors,
  content: string,
): Omit<SpriteImage, 'name'> {
  const ring = colors.ring ? edge : 0;
  const radius = whole - ring;
  const outline = createPinOutline(shape, radius, tip);
  const margin = Math.ceil(edge + ring + 1);
  const width = 2 * (Math.ceil(radius) + margin);
  const height = Math.ceil(2 * radius + tip + edge + ring) + margin;
  const stroke = (color: string, thickness: number, extra = '') =>
    `<path d="${outline}" fill="${color}" stroke="${color}" stroke-width="${thickness * 2}" stroke-linejoin="round" ${extra}/>`;
  // The edge is drawn outside the outline. Move the pin up by the width of the edge, so that its tip is exactly at the
  // bottom of the image.
  const lift = edge + ring;
  return {
    width,
    height,
    svg: `<g transform="translate(${width / 2} ${height - lift})">
      ${stroke('#000000', edge + ring + 0.9, 'opacity="0.28"')}
      ${colors.ring ? stroke(colors.ring, edge + ring) : ''}
      ${stroke(colors.edge, edge)}
      <path d="${outline}" fill="${colors.body}"/>
      <g transform="translate(0 ${-(radius + tip)})">${content}</g></g>`,
  };
}

const createBadge = (name: string, color: string, back: string, radius: number, x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${back}" stroke="${darkColor}" stroke-width="${radius * 0.16}"/>${drawGlyph(readIconSvg(name), color, radius * 1.75, x, y)}`;

function createVehiclePins(): SpriteImage[] {
  const images: SpriteImage[] = [];
  for (const [sizeName, size] of Object.entries(vehiclePinSizes)) {
    for (const [priority, colors] of Object.entries(pinColorsByPriority)) {
      for (const type of ['scooter', 'ebike'] as const) {
        const shape = type === 'ebike' ? 'square' : 'round';
        const ring = priority === 'critical' ? colors.body : undefined;
        images.push({
          name: `vehicle-${type}-${sizeName}-${priority}`,
          ...createPin(
            shape,
            size,
            {...colors, ring},
            drawGlyph(vehicleDrawings[type], colors.glyph, size.glyph, 0, 0),
          ),
        });
        if (sizeName === 'small') continue;
        // Pins for lost vehicles are black. Their question mark and edge have the color of the priority.
        const {onBlack} = colors;
        const {radius} = size;
        images.push({
          name: `vehicle-lost${type}-${sizeName}-${priority}`,
          ...createPin(
            shape,
            size,
            {body: darkColor, edge: onBlack, ring: darkColor},
            drawGlyph(vehicleDrawings[type], white, size.glyph, 0, 0) +
              createBadge('help', darkColor, onBlack, radius * 0.42, -radius * 0.74, radius * 0.62),
          ),
        });
      }
    }
  }
  return images;
}

interface SpotColors extends PinColors {
  /** Color of the check mark on booked spots. Other spots show a counter instead. */
  glyph?: string;
}

/**
 * Spots and vehicles are on the same map, so use other colors here than for vehicles. `body` must be dark enough for a
 * white counter.
 */
const spotColorsByPriority: Record<string, SpotColors> = {
  high: {body: '#b3126b', edge: '#ffd23f', ring: darkColor},
  medium: {body: '#7440d6', edge: white},
  low: {body: '#5b6b80', edge: white},
};
const criticalSpotColors: SpotColors = {body: darkColor, edge: '#ff3b4e', ring: white};
const bookedSpotColors: SpotColors = {body: white, edge: '#17895a', glyph: '#17895a'};

/**
 * The map shows a counter inside the pin's head, 31 pixels above the tip of a large pin and 17 pixels above the tip of
 * a medium one. Keep these positions inside the head when you change a size.
 */
const spotPinSizes = {
  medium: {radius: 13, tip: 3, edge: 2},
  large: {radius: 23, tip: 5, edge: 3},
};

/**
 * Creates the marker for spots at low zoom levels. Unlike a pin, it has no tip and is centered on the spot's position.
 * It is round for scooters and square for e-bikes.
 */
function createSpotDisc(shape: PinShape, {body, edge, ring}: SpotColors, content: string): Omit<SpriteImage, 'name'> {
  const outline = (radius: number, color: string) =>
    shape === 'round'
      ? `<circle cx="14" cy="14" r="${radius}" fill="${color}"/>`
      : `<rect x="${14 - radius * 0.94}" y="${14 - radius * 0.94}" width="${radius * 1.88}" height="${radius * 1.88}" rx="${radius * 0.42}" fill="${color}"/>`;
  return {
    width: 28,
    height: 28,
    svg: `<g opacity="0.28">${outline(13.6, '#000000')}</g>${outline(13, ring ?? edge)}${outline(ring ? 12 : 13, edge)}${outline(10.6, body)}${content}`,
  };
}

function createSpotPins(): SpriteImage[] {
  const check = readIconSvg('check-bold');
  return (['scooter', 'ebike'] as const).flatMap(kind => {
    const shape = kind === 'ebike' ? 'square' : 'round';
    const looks = Object.entries({...spotColorsByPriority, critical: criticalSpotColors, booked: bookedSpotColors});
    const small = looks.map(([state, look]) => ({
      name: `deployment-spot-${kind}-small-${state}`,
      ...createSpotDisc(shape, look, look.glyph ? drawGlyph(check, look.glyph, 15, 14, 14) : ''),
    }));
    const drawPin = (size: 'medium' | 'large', state: string, look: SpotColors, content = '') => ({
      name: `deployment-spot-${kind}-${size}-${state}`,
      ...createPin(shape, {...spotPinSizes[size], glyph: 0}, look, content),
    });
    const booked = (size: number) => drawGlyph(check, bookedSpotColors.glyph!, size, 0, 0);
    return [
      ...small,
      ...looks.map(([state, look]) => drawPin('medium', state, look, look.glyph && booked(17))),
      drawPin('large', 'booked', bookedSpotColors, booked(32)),
      drawPin('large', 'critical-counter', criticalSpotColors),
      ...Object.entries(spotColorsByPriority).flatMap(([priority, look]) => [
        drawPin('large', `${priority}-counter`, look),
        drawPin('large', `${priority}-normal`, look, drawGlyph(vehicleDrawings[kind], white, 28, 0, 0)),
      ]),
    ];
  });
}

const iconByTaskType: Record<VehicleTaskType, string> = {
  collect: 'tray-arrow-up',
  search: 'magnify',
  deploy: 'tray-arrow-down',
  rebalance: 'swap-horizontal-bold',
  battery_swap: 'lightning-bolt',
  safety_check: 'shield-check',
  park: 'alpha-p',
  licence_plate_replacement: 'card-text',
  missing_helmet: 'hard-hat',
  on_street_repair: 'wrench',
};

/** The icons must be small enough for four of them to fit around a pin, from its upper left to its right side. */
const createTaskIcon = (name: string): Omit<SpriteImage, 'name'> => ({
  width: 20,
  height: 20,
  svg: `<circle cx="10" cy="10" r="9.6" fill="${white}"/><circle cx="10" cy="10" r="8.3" fill="#34405a"/>${drawGlyph(readIconSvg(name), white, name === 'alpha-p' ? 19 : 12.5, 10, 10)}`,
});

type AreaCategory = 'go' | 'stop' | 'slow' | 'park' | 'work' | 'info' | 'price';
const colorByAreaCategory: Record<AreaCategory, string> = {
  go: '#17895a',
  stop: '#c91d2b',
  slow: '#c65f00',
  park: '#1f66d1',
  work: '#5b3fd0',
  info: '#4a5666',
  price: '#a3278f',
};

const iconByAreaType: Record<RentalCityAreaType, [category: AreaCategory, glyph: string]> = {
  allowed: ['go', 'check-bold'],
  restricted: ['stop', 'cancel'],
  statistical: ['info', 'chart-bar'],
  speed_limited: ['slow', 'speedometer-slow'],
  warehouse: ['work', 'warehouse'],
  mds: ['info', 'share-variant'],
  mandatory_parking: ['park', 'parking'],
  mandatory_parking_vehicle_count_limited: ['park', 'counter'],
  preferred_parking: ['park', 'star-circle'],
  incentive_parking: ['price', 'cash-plus'],
  incentive_promotion_parking: ['price', 'gift'],
  main_city_operational: ['info', 'city'],
  no_go_zone: ['stop', 'minus-circle'],
  no_go_recommendation_only: ['slow', 'alert'],
  restricted_speed_limited: ['stop', 'speedometer-slow'],
  no_parking: ['stop', 'no-parking'],
  no_parking_transparent: ['stop', 'eye-off'],
  no_parking_mandatory: ['stop', 'gavel'],
  no_parking_speed_limited: ['stop', 'speedometer'],
  restricted_parking_with_reason: ['slow', 'help-circle'],
  deployment_spot: ['work', 'map-marker-plus'],
  car_gas_station: ['info', 'gas-station'],
  car_electric_station: ['go', 'ev-station'],
  charging_station_promotion: ['price', 'battery-charging'],
  noisy: ['slow', 'volume-high'],
  noisy_speed_limited: ['slow', 'bullhorn'],
  car_speed_restricted: ['slow', 'car-speed-limiter'],
  car_city_parking_tracking: ['park', 'car-clock'],
  car_city_private_parking_tracking: ['park', 'home-city'],
  charger_responsibility: ['work', 'account-hard-hat'],
  transporter_responsibility: ['work', 'truck'],
  data_sharing_area: ['info', 'database'],
  demand_pricing_priority_hour: ['price', 'clock-alert'],
  demand_pricing_happy_hour: ['price', 'emoticon-happy'],
  mandatory_ai_parking_photo_check: ['park', 'camera-enhance'],
  car_paid_parking_zone: ['park', 'cash'],
  car_airport: ['info', 'airplane'],
  car_incentive_zone: ['price', 'car'],
  car_cargo_parking_zone: ['park', 'package-variant'],
  dynamic_battery_swap_zone: ['work', 'battery-sync'],
  administrative_district: ['info', 'bank'],
  auto_deployment_disabled_zone: ['stop', 'robot-off'],
  satellite_city: ['info', 'home-group'],
  discounted: ['price', 'sale'],
  sticky: ['work', 'pin'],
  task_performing_zone: ['work', 'clipboard-check'],
  ai_controlled_zone: ['info', 'robot'],
  drunk_driving_test_zone: ['slow', 'glass-cocktail-off'],
};

/** The map shows these icons at half their size, so they are drawn at twice the size. */
const createAreaIcon = (category: AreaCategory, name: string): Omit<SpriteImage, 'name'> => ({
  width: 52,
  height: 52,
  svg: `<rect x="1" y="1" width="50" height="50" rx="16" fill="${white}"/><rect x="4.5" y="4.5" width="43" height="43" rx="12.5" fill="${colorByAreaCategory[category]}"/>${drawGlyph(readIconSvg(name), white, 31, 26, 26)}`,
});

const createNamedImage = (name: string, image: Omit<SpriteImage, 'name'>): SpriteImage => ({name, ...image});
const markerBlue = '#2362e6';

export function drawSpriteImages(): SpriteImage[] {
  const track = {radius: 13, tip: 5, edge: 2, glyph: 18};
  return [
    ...createVehiclePins(),
    ...createSpotPins(),
    ...Object.entries(iconByTaskType).map(([task, name]) => createNamedImage(`task-${task}`, createTaskIcon(name))),
    createNamedImage('marker-scooter-cluster-md', {
      width: 60,
      height: 60,
      // Drawn two pixels above the center, because the map layer moves the image two pixels down.
      svg: `<circle cx="30" cy="28" r="28" fill="#17895a" opacity="0.3"/><circle cx="30" cy="28" r="24" fill="#17895a"/><circle cx="30" cy="28" r="19.5" fill="${white}"/>`,
    }),
    createNamedImage(
      'marker-ride-finish',
      createPin(
        'round',
        track,
        {body: darkColor, edge: white},
        drawGlyph(readIconSvg('flag-checkered'), white, 18, 0.5, 0.5),
      ),
    ),
    createNamedImage(
      'marker-ride-scan',
      createPin('round', track, {body: darkColor, edge: white}, drawGlyph(readIconSvg('qrcode-scan'), white, 16, 0, 0)),
    ),
    // This marker is centered on its position, so it has no tip.
    createNamedImage('task-location', {
      width: 40,
      height: 40,
      svg: `<circle cx="20" cy="20" r="18.5" fill="${markerBlue}" opacity="0.25"/><circle cx="20" cy="20" r="13" fill="${markerBlue}" stroke="${white}" stroke-width="2.5"/>${drawGlyph(readIconSvg('clipboard-check'), white, 15, 20, 20)}`,
    }),
    createNamedImage('deploy-location', {
      width: 40,
      height: 40,
      svg: `<circle cx="20" cy="20" r="18.5" fill="#7440d6" opacity="0.25"/><circle cx="20" cy="20" r="13" fill="#7440d6" stroke="${white}" stroke-width="2.5"/>${drawGlyph(readIconSvg('tray-arrow-down'), white, 15, 20, 20)}`,
    }),
    // The map shows a co-worker's first and last name in the large marker, 33 pixels above its tip.
    createNamedImage('charger_location', {
      width: 56,
      height: 58,
      svg: `<path d="M14 14h28a10 10 0 0 1 10 10v14a10 10 0 0 1-10 10h-7l-7 8-7-8h-7a10 10 0 0 1-10-10V24a10 10 0 0 1 10-10Z" transform="translate(0 -6)" fill="${markerBlue}" stroke="${white}" stroke-width="2.5" stroke-linejoin="round"/>`,
    }),
    createNamedImage(
      'charger_location_small',
      createPin(
        'round',
        {radius: 10, tip: 4, edge: 2, glyph: 14},
        {body: markerBlue, edge: white},
        drawGlyph(readIconSvg('account'), white, 15, 0, 0),
      ),
    ),
    ...Object.entries(iconByAreaType).map(([type, [category, name]]) =>
      createNamedImage(`city-areas-icon-${type}`, createAreaIcon(category, name)),
    ),
  ];
}
