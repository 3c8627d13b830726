import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import {windowSize} from './phone/windowSize';

test('photos from the network are scaled down to the size at which they are shown', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const getPhotos = () =>
    phone.getVisibleViews().filter(({props}) => JSON.stringify(props.source ?? '').includes('/__photos/'));
  await phone.waitFor(() => getPhotos().length > 0, 'photos on the map');
  expect(new Set(getPhotos().map(({props}) => props.resizeMethod))).toEqual(new Set(['resize']));
});

test('a photo opened from a card is not downloaded again', async ({backend, startPhone}) => {
  backend.reset({scenario: 'vehicles-0'});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const spots = await phone.waitFor(
    () =>
      phone
        .getVisibleViews()
        .find(({props}) => props.id === 'spotsShapeSource' && String(props.data).includes('spotId')),
    'spots on the map',
  );
  await phone.fireEvent(spots, 'topPress', {features: JSON.parse(spots.props.data as string).features});
  const findPhoto = (isOpened: boolean) =>
    phone
      .getVisibleViews()
      .find(
        ({props}) =>
          JSON.stringify(props.source ?? '').includes('/town-hall.png') &&
          (props.width === windowSize.width) === isOpened,
      );
  const onCard = await phone.waitFor(() => findPhoto(false), 'the photo on the card');
  await phone.press('Open photo');
  const opened = await phone.waitFor(() => findPhoto(true), 'the opened photo');
  // Each kind of image view has its own cache. If the card and the opened photo used different kinds, the photo would
  // be downloaded twice.
  const downloads = new Set([onCard.name, opened.name]);
  expect([...downloads]).toHaveLength(1);
});

test('a video resumes after the phone was locked', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'news');
  // The first press opens the video, the second starts it.
  await phone.press('Play');
  await phone.waitUntilHidden("What's new?");
  await phone.press('Play');
  const isPlaying = () => [...phone.device.videoPlayers].some(({playing}) => playing);
  await phone.waitFor(isPlaying, 'the video to start');
  await phone.leaveAndReturn();
  await phone.waitFor(isPlaying, 'the video to resume');
});

for (const [what, hasSurface, count] of [
  ['a map has a separate screenshot of the views on top of the map', true, 2],
  ['a screen without a map has one screenshot', false, 1],
] as const) {
  test(`a bug report from ${what}`, async ({startPhone, backend}) => {
    const bugReporter = {is_bug_button_enabled: true, service_desk_token: 'desk-1'};
    backend.patchState({charger_flags_with_auth: {bugReporter}});
    /**
     * Fake screenshot function. As on Android, it captures maps and cameras only if `handleGLSurfaceViewOnAndroid` is
     * set, and they then cover all other views.
     */
    const captureRef = async (_view: number, {handleGLSurfaceViewOnAndroid: areSurfacesDrawn = false}) =>
      phone.device.addCacheFile(
        `${areSurfacesDrawn}.jpg`,
        Buffer.from(areSurfacesDrawn && hasSurface ? 'map' : 'cards'),
      );
    const phone = startPhone({role: 'contractor', overrides: {RNViewShot: {captureRef}}});
    await phone.press('Report a bug');
    await phone.waitForView('Send report');
    expect(phone.findAll('Screenshot').length).toBe(count);
  });
}
