import type {Colors} from './Colors';

/** Returns the colors that the app would use after a restart. */
function loadColorsForTheme({choice, device}: {choice?: string; device: string}): typeof Colors {
  jest.resetModules();
  if (choice) require('../../platform/synchronousStorage').synchronousStorage.set('uikit.theme', choice);
  jest.spyOn(require('react-native').Appearance, 'getColorScheme').mockReturnValue(device);
  return require('./Colors').Colors;
}

describe('Colors', () => {
  it.each([
    [{device: 'dark'}, 'light'],
    [{choice: 'light', device: 'dark'}, 'light'],
    [{choice: 'dark', device: 'light'}, 'dark'],
    [{choice: 'system', device: 'dark'}, 'dark'],
    [{choice: 'system', device: 'light'}, 'light'],
  ])('for %j are %s', (start, scheme) => {
    const colors = loadColorsForTheme(start);
    expect([colors.layer.floor0, colors.content.primary]).toEqual(
      scheme === 'dark'
        ? ['rgba(0, 0, 0, 1.0)', 'rgba(236, 238, 237, 1)']
        : ['rgba(255, 255, 255, 1.0)', 'rgba(25, 31, 28, 1)'],
    );
    expect(colors.static.content.primaryLight).toBe('rgba(236, 238, 237, 1)');
  });
});

it('derives the name of a custom property from its two colors', () => {
  const {colorKey, getColorCSS} = require('./getColorCSS');
  expect(colorKey('rgba(255, 255, 255, 1.0)', 'rgba(0, 0, 0, 1.0)')).toBe('--1dptnvi');
  expect(colorKey('a', 'bc')).toBe('--22ci');
  expect(getColorCSS).toThrow('tried to get color CSS before rules where initialized');
});
