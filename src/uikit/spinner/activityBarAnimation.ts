import type {AnimationObject} from 'lottie-react-native';

const staticTransform = {
  o: {a: 0, k: 100},
  r: {a: 0, k: 0},
  a: {a: 0, k: [0, 0, 0]},
  s: {a: 0, k: [100, 100, 100]},
};

const createBarShapes = (width: number, [red, green, blue]: [number, number, number]) => [
  {
    ty: 'gr',
    nm: 'Rectangle 1',
    np: 3,
    hd: false,
    it: [
      {
        ty: 'rc',
        nm: 'Rectangle Path 1',
        d: 1,
        hd: false,
        s: {a: 0, k: [width, 4]},
        p: {a: 0, k: [0, 0]},
        r: {a: 0, k: 0},
      },
      {
        ty: 'fl',
        nm: 'Fill 1',
        r: 1,
        hd: false,
        c: {a: 0, k: [red / 255, green / 255, blue / 255, 1]},
        o: {a: 0, k: 100},
      },
      {
        ty: 'tr',
        p: {a: 0, k: [0, 0]},
        a: {a: 0, k: [0, 0]},
        s: {a: 0, k: [100, 100]},
        r: {a: 0, k: 0},
        o: {a: 0, k: 100},
        sk: {a: 0, k: 0},
        sa: {a: 0, k: 0},
      },
    ],
  },
];

const layer = {ddd: 0, ty: 4, sr: 1, ao: 0, ip: 0, op: 50, st: 0, bm: 0};

/** Green bar that moves from left to right on a pale track. */
export const activityBarAnimation: AnimationObject = {
  v: '5.5.7',
  fr: 60,
  ip: 0,
  op: 50,
  w: 380,
  h: 4,
  nm: 'Comp 1',
  ddd: 0,
  assets: [],
  markers: [],
  layers: [
    {
      ...layer,
      ind: 1,
      nm: 'Shape Layer 3',
      ks: {
        ...staticTransform,
        p: {
          a: 1,
          k: [
            {t: 0, s: [-129, 2, 0], i: {x: 0.6, y: 1}, o: {x: 0.4, y: 0}, to: [0, 0, 0], ti: [0, 0, 0]},
            {t: 49, s: [507.22, 2, 0]},
          ],
        },
      },
      shapes: createBarShapes(248, [52, 209, 134]),
    },
    {
      ...layer,
      ind: 2,
      nm: 'Shape Layer 2',
      ks: {...staticTransform, p: {a: 0, k: [190, 2, 0]}},
      shapes: createBarShapes(380, [197, 247, 217]),
    },
  ],
};
