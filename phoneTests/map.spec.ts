/*
 * Checks the app's map through the props of the native views that it renders, since no real map is
 * drawn here. The tests read sources, layers and styles from these views. In the other direction,
 * they play the part of the map by sending its events, such as a press with the features it hit, a
 * loaded style or a moved region. Data from the backend arrives later than the views, so many
 * lookups poll with `waitFor`.
 */
import {replaceDeployPhotos} from '../e2e/replaceDeployPhotos';
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

const {Dialog, VehicleDetailsView} = $tid.components;

const getMapSources = (phone: Phone) => phone.getVisibleViews().filter(({name}) => name === 'MLRNGeoJSONSource');

/**
 * Returns the map source that receives a press where features from several sources overlap: the source of the topmost
 * layer.
 */
function findPressedSource(phone: Phone, ids: string[]) {
  const order: unknown[] = [];
  const sourceOf = new Map<unknown, unknown>();
  for (const {name, props} of phone.getVisibleViews()) {
    if (name !== 'MLRNLayer') continue;
    // Without `beforeId`, a layer goes on top. With it, the layer goes directly below the named
    // one: after `a` and `b`, a layer `c` with `beforeId` `a` gives `c, a, b`. The named layer
    // must have been visited before.
    order.splice(props.beforeId ? order.indexOf(props.beforeId) : order.length, 0, props.id);
    sourceOf.set(props.id, props.source);
  }
  const topmost = order.filter(id => ids.includes(sourceOf.get(id) as string)).at(-1);
  return getMapSources(phone).find(({props}) => props.id === sourceOf.get(topmost))!;
}

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('the card of a spot stays open after an error dialog and a photo, until the back button closes it', async ({
  backend,
  startPhone,
}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  // The source can exist before its spots have loaded, so wait for a spot in its data.
  const spots = await phone.waitFor(
    () =>
      getMapSources(phone).find(({props}) => props.id === 'spotsShapeSource' && String(props.data).includes('spotId')),
    'spots on the map',
  );
  const {features} = JSON.parse(spots.props.data as string);
  await phone.fireEvent(spots, 'topPress', {features});
  backend.scriptResponse({path: '/deploymentSpot/lockSpotForCharger', reply: {code: 500, message: 'DOWN'}});
  await phone.press('Lock spot');
  await phone.press(Dialog.secondaryButton);
  await phone.waitUntilHidden(Dialog.secondaryButton);

  await phone.press('Deployment photo');
  await phone.waitUntilHidden('Lock spot');
  // The first press closes the photo and shows the card again. The second closes the card but must
  // stay on the deployment screen.
  phone.goBack();
  await phone.waitForView('Lock spot');
  phone.goBack();
  await phone.waitUntilHidden('Lock spot');
  expect(phone.isVisible('Deployment')).toBe(true);
});

test('a press selects a spot rather than an overlapping vehicle, unless the worker has locked a spot', async ({
  backend,
  startPhone,
}) => {
  upsertTestVehicle(backend, {state: 'collected'});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  await phone.press($tid.screens.DeploySessionMapScreen.switchVehiclesButton);
  const getFeatures = (id: string, key: string) =>
    phone.waitFor(() => {
      // A missing source turns into the text "undefined", which doesn't contain the key, so the
      // result is false and `waitFor` tries again. Parsing happens only once the source exists.
      const source = getMapSources(phone).find(({props}) => props.id === id);
      return String(source?.props.data).includes(key) && JSON.parse(source!.props.data as string).features;
    }, `${key} on the map`);
  const features: Record<string, unknown[]> = {
    spotsShapeSource: await getFeatures('spotsShapeSource', 'spotId'),
    vehiclesSourceClustered: await getFeatures('vehiclesSourceClustered', 'vehicleKey'),
  };
  const pressBoth = async () => {
    // Looked up for each press, because locking a spot changes which layer is on top. The same
    // press thus hits the spot first, and the vehicle after the lock.
    const source = findPressedSource(phone, Object.keys(features));
    await phone.fireEvent(source, 'topPress', {features: features[source.props.id as string]});
  };
  await pressBoth();
  await phone.press('Lock spot');
  await phone.waitForView('Spot is locked');
  await pressBoth();
  await phone.waitForView(VehicleDetailsView.uuidTitle);
});

test("the worker's position doesn't wait for a font", async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  const getLayers = () => phone.getVisibleViews().filter(({name}) => name === 'MLRNLayer');
  const dot = await phone.waitFor(() => getLayers().find(({props}) => props.id === 'currentPositionDot'), 'the dot');
  // The map shows nothing of a source until the fonts of all its layers have loaded.
  const types = getLayers().flatMap(({props}) => (props.source === dot.props.source ? props.layerType : []));
  // Circles need no font. A text layer added to this source would appear here as another entry and
  // fail the test.
  expect(types).toEqual(['circle', 'circle']);
});

test('changing the map style keeps the pins until the style has been fetched, and adds them again', async ({
  backend,
  startPhone,
}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const photo = await phone.waitForView('Deployment photo');
  await phone.waitFor(
    () => getMapSources(phone).some(({props}) => /^cityArea\d/.test(props.id as string)),
    "the spot's area",
  );
  // Taken only after the spot's area has arrived, so that the list is complete for the comparison
  // further down.
  const ids = getMapSources(phone).map(({props}) => props.id);
  await phone.press('Map settings');
  // The first request for the style fails, so the old style can only disappear if the app asks
  // again.
  backend.scriptResponse({path: '/__map/styles/satellite.json', drop: true});
  await phone.press('Satellite');
  expect(getMapSources(phone)).toHaveLength(ids.length);
  await phone.waitFor(() => getMapSources(phone).length === 0, 'the old style to be removed');
  const getMap = () => phone.getVisibleViews().find(({name}) => name === 'MLRNMapView')!;
  expect(JSON.parse(getMap().props.mapStyle as string).name).toBe('satellite');
  // Tells the app that the new style is ready, so that it can add its sources again.
  await phone.fireEvent(getMap(), 'topDidFinishLoadingStyle');
  await phone.waitFor(() => getMapSources(phone).length > 0, 'the pins to be added again');
  expect(getMapSources(phone).map(({props}) => props.id)).toEqual(ids);
  // An equal tag means that the marker kept its native view instead of being created anew.
  expect((await phone.waitForView('Deployment photo')).tag).toBe(photo.tag);
  // The map has the first style in its cache, so let the map load it. That also works without a connection.
  await phone.press('Flat');
  expect(getMap().props.mapStyle).toMatch(/\/flat\.json$/);
});

test('the map shows a photo that was added to a group, although this moves the group', async ({
  backend,
  startPhone,
}) => {
  // Photo IDs are positions in `names`, so `first` keeps the ID 0 when `second` joins with the ID
  // 1 and the center moves from 54.6885 to 54.6886.
  const respondWithGroup = (lat: number, names: string[]) => {
    const photos = names.map((name, id) => ({id, photo_url: `/__photos/${name}.png`, is_gray_out: false, created: 1}));
    const reply = {code: 0, data: {clusters: [{center_lat: lat, center_lng: 25.2797, photos}]}};
    backend.scriptResponse({path: '/deploySession/getClusteredPhotos', reply});
  };
  respondWithGroup(54.6885, ['first']);
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  respondWithGroup(54.6886, ['first', 'second']);
  await phone.press('Deployment photo');
  await phone.waitUntilHidden('All photos');
  phone.goBack();
  await phone.waitFor(
    () => phone.getVisibleViews().some(({props}) => JSON.stringify(props.source ?? '').includes('second.png')),
    'the second photo',
  );
});

test('the map renders only the photos near the screen', async ({backend, startPhone}) => {
  const [lat, lng] = [54.6885, 25.2797];
  // `far` lies 0.1° further east, about 6 km at this latitude, and so outside the area that the
  // map shows first.
  replaceDeployPhotos(backend, {far: {lat, lng: lng + 0.1}, near: {lat, lng}});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const getPhotos = () =>
    phone
      .getVisibleViews()
      .flatMap(({props}) => /(?:near|far)(?=\.png)/.exec(JSON.stringify(props.source ?? ''))?.[0] ?? []);
  await phone.waitForView('Deployment photo');
  expect(getPhotos()).toEqual(['near']);
  const map = phone.getVisibleViews().find(({name}) => name === 'MLRNMapView')!;
  // The event takes longitude before latitude. The center is now at `far`, so `near` must
  // disappear as well.
  await phone.fireEvent(map, 'topRegionIsChanging', {center: [lng + 0.1, lat], zoom: 15});
  await phone.waitFor(() => getPhotos().includes('far'), 'the photo that is now near the screen');
  expect(getPhotos()).toEqual(['far']);
});
