/**
 * Rotating arc that shrinks to a dot and grows again. `getColorizedSpinnerString` replaces the color placeholders. If the
 * phone's animations are turned off, Android shows only the last frame, so the loop must end with a long arc.
 */
export const spinnerAnimationTemplate = `{
  "v": "5.6.3", "fr": 45, "ip": 0, "op": 60, "w": 100, "h": 100, "nm": "Spinner", "ddd": 0, "assets": [], "markers": [],
  "layers": [{
    "ddd": 0, "ind": 1, "ty": 4, "nm": "spinner Outlines", "sr": 1, "ao": 0, "ip": 0, "op": 60, "st": 0, "bm": 0,
    "ks": {
      "o": {"a": 0, "k": 100}, "r": {"a": 0, "k": 0}, "p": {"a": 0, "k": [50, 50, 0]},
      "a": {"a": 0, "k": [0, 0, 0]}, "s": {"a": 0, "k": [100, 100, 100]}
    },
    "shapes": [{
      "ty": "gr", "nm": "Group 1", "np": 4, "bm": 0, "hd": false,
      "it": [
        {
          "ty": "sh", "ind": 0, "nm": "Path 1", "hd": false,
          "ks": {"a": 0, "k": {
            "c": true,
            "v": [[0, -36], [36, 0], [0, 36], [-36, 0]],
            "i": [[-19.882, 0], [0, -19.882], [19.882, 0], [0, 19.882]],
            "o": [[19.882, 0], [0, 19.882], [-19.882, 0], [0, -19.882]]
          }}
        },
        {
          "ty": "tm", "ix": 2, "m": 1, "nm": "Trim Paths 1", "hd": false,
          "s": {"a": 1, "k": [
            {"t": 0, "s": [14], "i": {"x": [0.7], "y": [1]}, "o": {"x": [0.3], "y": [0.3]}},
            {"t": 31, "s": [0], "h": 1},
            {"t": 40, "s": [100], "i": {"x": [0.5], "y": [1]}, "o": {"x": [0.3], "y": [0]}},
            {"t": 60, "s": [14]}
          ]},
          "e": {"a": 1, "k": [
            {"t": 0, "s": [100], "i": {"x": [0.6], "y": [1]}, "o": {"x": [0.4], "y": [0]}},
            {"t": 39.99, "s": [1], "h": 1},
            {"t": 40, "s": [100]}
          ]},
          "o": {"a": 0, "k": 0}
        },
        {
          "ty": "st", "nm": "Stroke 1", "hd": false, "bm": 0,
          "c": {"a": 0, "k": [%RED%, %GREEN%, %BLUE%, 1]},
          "o": {"a": 0, "k": 100}, "w": {"a": 0, "k": 14}, "lc": 2, "lj": 1, "ml": 10
        },
        {
          "ty": "tr", "nm": "Transform",
          "p": {"a": 0, "k": [0, 0]}, "a": {"a": 0, "k": [0, 0]}, "s": {"a": 0, "k": [100, 100]},
          "r": {"a": 1, "k": [
            {"t": 0, "s": [32], "i": {"x": [0.833], "y": [0.833]}, "o": {"x": [0.167], "y": [0.167]}},
            {"t": 60, "s": [392]}
          ]},
          "o": {"a": 0, "k": 100}, "sk": {"a": 0, "k": 0}, "sa": {"a": 0, "k": 0}
        }
      ]
    }]
  }]
}`;
