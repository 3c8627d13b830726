import type {CameraProps, MapProps} from '@maplibre/maplibre-react-native';
import {act, render, screen} from '@testing-library/react-native';
import {createRef, useImperativeHandle as mockUseImperativeHandle} from 'react';

import type {MapCameraHandle} from './map.types';
import {MapCanvas} from './MapCanvas';

let mockMapProps: MapProps;
const mockFlyTo = jest.fn();
jest.mock('@maplibre/maplibre-react-native', () => ({
  Camera: ({ref}: CameraProps) => {
    mockUseImperativeHandle(ref, () => ({flyTo: mockFlyTo}) as never);
    return null;
  },
  Map: (props: MapProps) => {
    mockMapProps = props;
    return props.children;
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

it('moves to the last requested position when the first style has loaded', () => {
  const camera = createRef<MapCameraHandle>();
  render(<MapCanvas styleUrl="light" camera={camera} initialCenter={[25, 54]} initialZoom={14} />);
  const [first, second, third] = [1, 2, 3].map(zoom => ({center: [25, 55] as [number, number], zoom, duration: 500}));
  camera.current!.flyTo(first!);
  camera.current!.flyTo(second!);
  expect(mockFlyTo).not.toHaveBeenCalled();
  act(() => mockMapProps.onDidFinishLoadingStyle!({} as never));
  camera.current!.flyTo(third!);
  expect(mockFlyTo.mock.calls).toEqual([[second], [third]]);
});
