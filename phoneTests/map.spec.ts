import {replaceDeployPhotos} from '../e2e/replaceDeployPhotos';
import {seeVehicle} from '../e2e/seeVehicle';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

const {Dialog, VehicleDetailsView} = $tid.components;

const getSources = (phone: Phone) => phone.getViews().filter(({name}) => name === 'MLRNGeoJSONSource');

/** Of the sources under a finger, the map library presses the one that owns the topmost layer. */
function findPressed(phone: Phone, ids: string[]) {
  const order: unknown[] = [];
  const sourceOf = new Map<unknown, unknown>();
  for (const {name, props} of phone.getViews()) {
    if (name !== 'MLRNLayer') continue;
    order.splice(props.beforeId ? order.indexOf(props.beforeId) : order.length, 0, props.id);
    sourceOf.set(props.id, props.source);
  }
  const topmost = order.filter(id => ids.includes(sourceOf.get(id) as string)).at(-1);
  return getSources(phone).find(({props}) => props.id === sourceOf.get(topmost))!;
}

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('what opens over the map and is pressed on it leaves the open card alone', async ({backend, startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const spots = await phone.waitFor(
    () => getSources(phone).find(({props}) => props.id === 'spotsShapeSource' && String(props.data).includes('spotId')),
    'spots on the map',
  );
  const {features} = JSON.parse(spots.props.data as string);
  await phone.fire(spots, 'topPress', {features});
  backend.answers({path: '/deploymentSpot/lockSpotForCharger', reply: {code: 500, message: 'DOWN'}});
  await phone.press('Lock spot');
  await phone.press(Dialog.secondaryButton);
  await phone.seeNoMore(Dialog.secondaryButton);

  await phone.press('Deployment photo');
  await phone.seeNoMore('Lock spot');
  phone.goBack();
  await phone.see('Lock spot');
});

test('a spot takes the press from a vehicle beside it, but not while the worker keeps one', async ({
  backend,
  startPhone,
}) => {
  seeVehicle(backend, {state: 'collected'});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  await phone.press($tid.screens.DeploySessionMapScreen.switchVehiclesButton);
  const getFeatures = (id: string, key: string) =>
    phone.waitFor(() => {
      const source = getSources(phone).find(({props}) => props.id === id);
      return String(source?.props.data).includes(key) && JSON.parse(source!.props.data as string).features;
    }, `${key} on the map`);
  const features: Record<string, unknown[]> = {
    spotsShapeSource: await getFeatures('spotsShapeSource', 'spotId'),
    vehiclesSourceClustered: await getFeatures('vehiclesSourceClustered', 'vehicleKey'),
  };
  const pressBoth = async () => {
    const source = findPressed(phone, Object.keys(features));
    await phone.fire(source, 'topPress', {features: features[source.props.id as string]});
  };
  await pressBoth();
  await phone.press('Lock spot');
  await phone.see('Spot is locked');
  await pressBoth();
  await phone.see(VehicleDetailsView.uuidTitle);
});

test('under another style the pins are put on the map anew, and all else stays', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const photo = await phone.see('Deployment photo');
  const ids = getSources(phone).map(({props}) => props.id);
  await phone.press('Map settings');
  await phone.press('Satellite');
  await phone.waitFor(() => getSources(phone).length === 0, 'the old style to go');
  const map = phone.getViews().find(({name}) => name === 'MLRNMapView')!;
  await phone.fire(map, 'topDidFinishLoadingStyle');
  await phone.waitFor(() => getSources(phone).length > 0, 'the pins');
  expect(getSources(phone).map(({props}) => props.id)).toEqual(ids);
  expect((await phone.see('Deployment photo')).tag).toBe(photo.tag);
});

test('the map renders only the photos near the screen', async ({backend, startPhone}) => {
  const [lat, lng] = [54.6885, 25.2797];
  replaceDeployPhotos(backend, {far: {lat, lng: lng + 0.1}, near: {lat, lng}});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  const getPhotos = () =>
    phone.getViews().flatMap(({props}) => /(?:near|far)(?=\.png)/.exec(JSON.stringify(props.source ?? ''))?.[0] ?? []);
  await phone.see('Deployment photo');
  expect(getPhotos()).toEqual(['near']);
  const map = phone.getViews().find(({name}) => name === 'MLRNMapView')!;
  await phone.fire(map, 'topRegionIsChanging', {center: [lng + 0.1, lat], zoom: 15});
  await phone.waitFor(() => getPhotos().includes('far'), 'the photo that came near');
  expect(getPhotos()).toEqual(['far']);
});
