import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

const {Dialog} = $tid.components;

const getSources = (phone: Phone) => phone.getViews().filter(({name}) => name === 'MLRNGeoJSONSource');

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
