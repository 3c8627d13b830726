export type NewsEntry = {
  /** Date in the format "YYYY-MM-DD". */
  date: string;
  title: string;
  published: 'true' | 'false';
  removed?: 'true';
  /** HTML fragment. */
  content: string;
  /** File name of an image or video in `NEWS_MEDIA_URL`, or a full URL. */
  'media@1'?: string;
  'media@2'?: string;
  'media@3'?: string;
};

/** Release notes, newest first. The keys consist of a date and a slug, for example "2025-03-21-release-1.69.0". */
export const news: Record<string, NewsEntry> = {
  '2026-12-25-responsibility-areas': {
    date: '2026-12-25',
    title: 'Assign drivers to areas',
    published: 'true',
    content:
      '<p>Managers see on a map who is responsible for which part of the city. They can:</p><ul><li>add a driver for some days or for good</li><li>change the period</li><li>remove a driver</li></ul>',
  },
  '2026-12-25-repair-statistics': {
    date: '2026-12-25',
    title: 'The workshop in figures',
    published: 'true',
    content:
      '<p>Mechanics and managers now see the repairs of any period in the statistics: what was fixed, which parts were used or missing, and what still waits. Press a mechanic to see each repair.</p>',
  },
  '2026-12-25-whats-new': {
    date: '2026-12-25',
    title: 'Read what is new',
    published: 'true',
    content:
      '<p>From now on you find here what has changed in the app. The number on the menu button tells how much you have not read yet.</p>',
  },
  '2026-12-25-report-a-bug': {
    date: '2026-12-25',
    title: 'Report a bug with a picture',
    published: 'true',
    content:
      '<p>Something looks wrong? Press the red bug, write a line and send it: a picture of the screen goes along. Drag the button to where it does not disturb you, or switch it off in the settings.</p>',
  },
  '2026-12-25-inspection': {
    date: '2026-12-25',
    title: 'Move a vehicle that stands in the way',
    published: 'true',
    content:
      '<p>City officials can scan a vehicle, unlock it, move it to a proper parking spot and lock it again. Remember the cable.</p>',
  },
  '2026-12-25-repair': {
    date: '2026-12-25',
    title: 'Repairs from start to end',
    published: 'true',
    content:
      '<p>Scan a vehicle in the workshop to see what is wrong with it. On its card you can:</p><ul><li>start, pause and end the repair</li><li>resolve one issue after the other</li><li>count the spare parts that you used or that are missing</li></ul>',
    'media@1': 'workshop.png',
  },
  '2026-12-25-deployment-spots': {
    date: '2026-12-25',
    title: 'Find a spot for your vehicles',
    published: 'true',
    content:
      '<p>The deployment map shows where vehicles are wanted. Choose a spot and lock it: nobody else will fill it while you are on your way.</p><p>The map needs your position: <a href="https://support.google.com/android/answer/3467281">how to turn on location</a>.</p>',
    'media@1': 'spots-on-the-map.png',
    'media@2': 'locked-spot.png',
    'media@3': 'deployment.mp4',
  },
  '2026-12-25-battery-swap': {
    date: '2026-12-25',
    title: 'Swap a battery on the street',
    published: 'true',
    content:
      '<p>Open the battery compartment from the card of the vehicle, change the battery and close it. The app tells you whether the vehicle knows its new battery.</p>',
    'media@1': 'battery-swap.mp4',
  },
  '2026-12-25-battery-workshop': {
    date: '2026-12-25',
    title: 'Look after batteries in the workshop',
    published: 'true',
    content:
      '<p>Inspect and repair a single battery, or scan many and send them all to charge, on hold or to recycling at once.</p>',
  },
  '2026-12-25-battery-reports': {
    date: '2026-12-25',
    title: 'Report the batteries you take and return',
    published: 'true',
    content: '<p>Tell the warehouse how many batteries you picked up and brought back, with photos of them.</p>',
  },
  '2026-12-25-report-issues': {
    date: '2026-12-25',
    title: 'Report issues while you collect',
    published: 'true',
    content:
      '<p>Is something broken? Say so when you collect the vehicle, and the workshop knows before it arrives.</p>',
  },
  '2026-12-25-lost-vehicles': {
    date: '2026-12-25',
    title: 'Find lost vehicles by their signal',
    published: 'true',
    content:
      '<p>Some vehicles send a signal even when they are offline. <a href="https://support.google.com/android/answer/9075925">Turn on Bluetooth</a>, and the card of a lost vehicle shows how close you are.</p>',
  },
  '2026-12-25-filters': {
    date: '2026-12-25',
    title: 'See only the tasks you want',
    published: 'true',
    content:
      '<p>Filter the collection map by kind of task, by its age or by battery level. The app keeps your choice.</p>',
  },
  '2026-12-25-statistics': {
    date: '2026-12-25',
    title: 'Your work in numbers',
    published: 'true',
    content: '<p>The statistics show your finished tasks for today, this week or any period that you choose.</p>',
  },
  '2026-12-25-languages': {
    date: '2026-12-25',
    title: 'The app speaks your language',
    published: 'true',
    content:
      '<p>Choose your language in the settings. There you can also choose a dark theme and the navigation app that leads you to a vehicle.</p>',
  },
  '2026-12-25-beacon-search': {
    date: '2026-12-25',
    title: 'Your phone finds lost vehicles',
    published: 'false',
    content: '<p>Soon the app will notice by Bluetooth when a lost vehicle is near you, even if it has no signal.</p>',
  },
  '2026-12-25-first-map': {
    date: '2026-12-25',
    title: 'The first collection map',
    published: 'true',
    removed: 'true',
    content: '<p>The map shows all vehicles with open tasks.</p>',
  },
};
