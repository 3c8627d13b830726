/*
 * Drives the filter panel in a browser against a fake backend and compares the vehicles on screen
 * with the filter values in the recorded requests. Every test starts from the same three vehicles,
 * whose tasks differ, so a number of vehicles shows which filters are active. One test clicks
 * filters and reloads the page, the other starts from a link.
 */
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';

const vehicleListApiPath = '/charger/getVehiclesByCity';
const filterTreeApiPath = '/charger/getVehiclesFilters';

/**
 * The same shape serves as the expected value for both API paths. Items become object keys, so a
 * repeated item collapses into one.
 */
const createFilterValues = (id: string, ...items: string[]) => ({
  [id]: {id, items: Object.fromEntries(items.map(item => [item, {id: item, value: true}]))},
});

test.beforeEach(({backend}) => {
  // Vehicles 11, 12 and 13 get one task each, created an hour ago. `created` is in seconds, hence
  // the division by 1000.
  const vehicles = ['collect', 'search', 'park'].map((task_type, index) => [
    11 + index,
    {vehicle_tasks: [{task_type, created: Math.floor(Date.now() / 1000) - 3600}]},
  ]);
  backend.reset({scenario: 'vehicles-0', state: {vehicles: Object.fromEntries(vehicles)}});
});

test('filters apply immediately and are kept after a restart', async ({page, backend, openAs}) => {
  await page.clock.install();
  await openAs('contractor');
  const button = page.getByRole('button', {name: /^Filters/});
  await button.click();
  await expect(page.getByText('3 tasks')).toBeVisible();
  await expect(page.getByText('3 vehicles')).toBeVisible();
  await expectAccessible(page);
  // Stop the clock. Otherwise, polling would send more requests than the test expects.
  await page.clock.pauseAt(Date.now() + 60_000);

  await page.getByText('Collect', {exact: true}).click();
  await page.getByText('Search', {exact: true}).click();
  await expect(button).toHaveText(/2/);
  // With the clock stopped, timers in the page fire only through this call.
  await page.clock.runFor(1100);
  const values = createFilterValues('vehicle_task_types', 'collect', 'search');
  // Request bodies carry the values under one of two names. Requests without filters are dropped,
  // so those sent before the first click don't count.
  const sentTo = (path: string) =>
    backend
      .getRequests(path)
      .map(({body}) => body as {filter_values?: object; filter_values_v2?: object})
      .map(body => body.filter_values ?? body.filter_values_v2 ?? {})
      .filter(sent => Object.keys(sent).length > 0);
  for (const path of [filterTreeApiPath, vehicleListApiPath]) {
    await expect.poll(() => sentTo(path)).toEqual([createFilterValues('vehicle_task_types', 'collect'), values]);
  }
  await page.clock.resume();
  await expect(page.getByText('2 vehicles')).toBeVisible();

  // Without this, index 0 below would be a request from before the reload.
  backend.clearRequests();
  await page.reload();
  await expect.poll(() => backend.getRequests(vehicleListApiPath)[0]?.body).toMatchObject({filter_values_v2: values});
  await expect(button).toHaveText(/2/);
  // After a restart, the filter panel is collapsed and doesn't show the number of vehicles. Open it to reset the
  // filters.
  await expect(page.getByText('2 vehicles')).toHaveCount(0);
  await button.click();
  await page.getByText('Reset', {exact: true}).click();
  await expect(page.getByText('3 vehicles')).toBeVisible();
});

test('a link opens the map with filters, and polling does not discard slow responses', async ({
  page,
  backend,
  openAs,
}) => {
  // The link asks for 7200 seconds, which isn't among the configured options, yet the panel must
  // offer it as "Newer than 2h".
  backend.patchState({
    configuration: {charger: {task_age_filter_options: [3600]}, search: {vehicles_polling_interval_s: 1}},
  });
  // A response takes 2.5 s while polling repeats after 1 s. If a new poll discarded the pending
  // one, no vehicle would ever appear.
  backend.scriptResponse({path: vehicleListApiPath, times: 100, delayMs: 2500});
  await openAs('contractor', '/collection?openFilters=1&filterTasks=collect,collect,foo&filterTaskMaxAge=7200');
  const age = page.getByRole('checkbox', {name: 'Newer than 2h'});
  await expect(age).toBeChecked();
  await expect(page.getByText('1 vehicle', {exact: true})).toBeVisible({timeout: 15_000});
  const body = backend.getRequests(vehicleListApiPath).at(-1)?.body as {
    filter_values_v2: {vehicle_task_availability_time: unknown};
  };
  const {vehicle_task_availability_time: time, ...rest} = body.filter_values_v2;
  // The link named "collect" twice and the unknown task "foo"; a single "collect" remains.
  expect(rest).toEqual(createFilterValues('vehicle_task_types', 'collect'));
  const {min} = (time as {range: {min: number}}).range;
  // `min` is a Unix time in seconds, two hours ago. The 10 seconds allow for the time that the
  // test itself takes.
  expect(Math.abs(Date.now() / 1000 - 7200 - min)).toBeLessThan(10);

  await page.goto('/');
  await page.getByRole('button', {name: /^Filters/}).click();
  await expect(age).toBeChecked();
});
