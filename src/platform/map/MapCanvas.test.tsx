import type {MapProps} from '@maplibre/maplibre-react-native';
import {act, render, screen} from '@testing-library/react-native';

import {MapCanvas} from './MapCanvas';

let mockMapProps: MapProps;
jest.mock('@maplibre/maplibre-react-native', () => ({
  Camera: () => null,
  Map: (props: MapProps) => {
    mockMapProps = props;
    return null;
  },
}));

it('replaces a style that is still loading at once, and a loaded one when the next style has been fetched', async () => {
  jest.spyOn(global, 'fetch').mockImplementation(async url => Response.json({name: url}));
  const renderMap = (styleUrl: string) => <MapCanvas styleUrl={styleUrl} initialCenter={[25, 54]} initialZoom={14} />;
  render(renderMap('light'));
  screen.rerender(renderMap('satellite'));
  expect(mockMapProps.mapStyle).toBe('satellite');
  act(() => mockMapProps.onDidFinishLoadingStyle!({} as never));
  screen.rerender(renderMap('light'));
  expect(mockMapProps.mapStyle).toBe('satellite');
  await act(async () => {});
  expect(mockMapProps.mapStyle).toBe('{"name":"light"}');

  // The next map uses the fetched style, because the map's own cache doesn't contain it.
  render(renderMap('light'));
  expect(mockMapProps.mapStyle).toBe('{"name":"light"}');
});
