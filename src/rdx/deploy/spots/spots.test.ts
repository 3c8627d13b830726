import {act} from '@testing-library/react-native';
import type {UnknownAction} from 'redux';

import type {DeploymentSpot, DeploymentSpotList, SpotCluster} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {renderHookInApp} from '../../../testing/renderInApp';
import {cityAreaGetListAsyncActions, setCityAreasFilters} from '../../cityArea/actions';
import {selectFirstFailure} from '../../failures/selectors';
import {getUserProfileAsyncAction} from '../../profile/actions';
import {rootReducer} from '../../rootReducer';
import {
  getDeploymentSpotsAsyncAction,
  lockSpotAsyncAction,
  markSpotAsFullAsyncAction,
  setSelectedSpotAction,
  unlockSpotAsyncAction,
} from './actions';
import {
  selectHasAnyLockedSpot,
  selectIsSpotLockError,
  selectIsSpotLockInProgress,
  selectSelectedSpot,
  selectSelectedSpotDetailsFromList,
  selectSpotClusters,
} from './selectors';

const currentUserId = 101;
const getTimestampInAMinute = () => Date.now() / 1000 + 60;
const createSpotLock = (initiator_id: number, active_until = getTimestampInAMinute()) => ({
  initiator_id,
  active_until,
});
const createSpotsLoadedAction = (...list: DeploymentSpot[]) => getDeploymentSpotsAsyncAction.success({list});
const getStateAfterActions = (...actions: UnknownAction[]) =>
  [getUserProfileAsyncAction.success({profile: {id: currentUserId} as never}), ...actions].reduce(
    rootReducer,
    rootReducer(undefined, {type: ''}),
  );

it.each<[string, boolean, UnknownAction[]]>([
  ['another worker has locked a spot', false, [createSpotsLoadedAction({id: 1, spot_block: createSpotLock(7)})]],
  [
    'another worker has locked the selected spot',
    false,
    [setSelectedSpotAction({id: 1, spot_block: createSpotLock(7)})],
  ],
  ['the worker has locked a spot', true, [createSpotsLoadedAction({id: 1, spot_block: createSpotLock(currentUserId)})]],
  ['it is unknown who has locked a spot', true, [createSpotsLoadedAction({id: 1, spot_block: {}})]],
  [
    'the worker has just locked the selected spot',
    true,
    [
      setSelectedSpotAction({id: 1}),
      lockSpotAsyncAction.success({spot_id: 1, spot_block: createSpotLock(currentUserId)}),
    ],
  ],
  [
    'the worker has just unlocked a spot',
    false,
    [
      createSpotsLoadedAction({id: 1, spot_block: createSpotLock(currentUserId)}),
      setSelectedSpotAction({id: 1, spot_block: createSpotLock(currentUserId)}),
      unlockSpotAsyncAction.success({spot_id: 1}),
    ],
  ],
  [
    'the worker has just marked their locked spot as full',
    false,
    [
      createSpotsLoadedAction({id: 1, spot_block: createSpotLock(currentUserId)}),
      setSelectedSpotAction({id: 1, spot_block: createSpotLock(currentUserId)}),
      markSpotAsFullAsyncAction.success({spot_id: 1}),
    ],
  ],
  [
    'the list no longer contains the locked spot',
    true,
    [setSelectedSpotAction({id: 1, spot_block: createSpotLock(currentUserId)}), createSpotsLoadedAction({id: 2})],
  ],
  [
    'the list no longer contains the locked spot and its lock has expired',
    false,
    [
      setSelectedSpotAction({id: 1, spot_block: createSpotLock(currentUserId, Date.now() / 1000 - 1)}),
      createSpotsLoadedAction({id: 2}),
    ],
  ],
])('when %s, the map is locked: %s', (_name, isLocked, actions) => {
  expect(selectHasAnyLockedSpot(getStateAfterActions(...actions))).toBe(isLocked);
});

it('does not change the selected spot when another one is locked or unlocked', () => {
  const other = {id: 2, spot_block: createSpotLock(7)};
  const late = [unlockSpotAsyncAction.success({spot_id: 1}), lockSpotAsyncAction.success({spot_id: 1, spot_block: {}})];
  expect(selectSelectedSpot(getStateAfterActions(setSelectedSpotAction(other), ...late))).toBe(other);
});

it('updates the selected spot, keeps it if it is no longer listed, and keeps references to unchanged data', () => {
  const before = getStateAfterActions(
    createSpotsLoadedAction({id: 1, vehicles_to_deploy: 6}),
    setSelectedSpotAction({id: 1}),
  );
  const after = rootReducer(before, createSpotsLoadedAction({id: 1, vehicles_to_deploy: 4}));
  expect(selectSelectedSpot(after)).toEqual({id: 1, vehicles_to_deploy: 4});
  const {spots} = after.deployment;
  const same = rootReducer(after, createSpotsLoadedAction({id: 1, vehicles_to_deploy: 4})).deployment.spots;
  expect(same.list.data).toBe(spots.list.data);
  expect(same.selected).toBe(spots.selected);
  expect(same.cluster_info).toBe(spots.cluster_info);
  const gone = rootReducer(after, createSpotsLoadedAction({id: 2}));
  expect(selectSelectedSpot(gone)).toBe(spots.selected);
  expect(selectSelectedSpotDetailsFromList(gone)).toBeNull();
});

it('names clusters after their areas, whichever loads first', () => {
  const cluster = (area_id: number): SpotCluster => ({
    area_id,
    centroid: {lat: 1, lng: 2},
    spot_ids: [1],
    name: 'own',
    color: '#000000',
  });
  const clusters = getDeploymentSpotsAsyncAction.success({list: [], cluster_info: {clusters: [5, 6, 7].map(cluster)}});
  const areas = cityAreaGetListAsyncActions.success({
    areas: [
      {id: 5, index: 3, display_style: {icon_color: '#11223344'}},
      {id: 6, index: '', display_style: {}},
    ] as never,
  });
  const named = [{...cluster(5), name: '3', color: '#112233'}, cluster(6), cluster(7)];
  expect(selectSpotClusters(getStateAfterActions(clusters, areas))).toEqual(named);
  expect(selectSpotClusters(getStateAfterActions(areas, clusters))).toEqual(named);
  expect(selectSpotClusters(getStateAfterActions(areas, clusters, createSpotsLoadedAction()))).toEqual([]);
});

it('uses the filters of the map if a screen passes none', () => {
  const filters = {vehicle_types: ['ebike' as const]};
  const deploymentSpotGetSpots = jest.fn(() => new Promise<DeploymentSpotList>(() => {}));
  const {dispatch} = renderHookInApp(() => null, {
    actions: [setCityAreasFilters(filters)],
    serverApi: {rentalOpsDeploymentSpot: {deploymentSpotGetSpots}},
  });
  dispatch(getDeploymentSpotsAsyncAction.request());
  expect(deploymentSpotGetSpots).toHaveBeenCalledWith({filters, request_cluster_info: true});
});

it('resets a pending spot request when another spot is selected, but not when the same one is selected again', async () => {
  let rejectLock = (_error: Error) => {};
  const deploymentSpotLockSpotForCharger = () => new Promise<never>((_resolve, reject) => (rejectLock = reject));
  const {dispatch, store} = renderHookInApp(() => null, {
    actions: [createSpotsLoadedAction({id: 1, name: 'North'}, {id: 2})],
    serverApi: {rentalOpsDeploymentSpot: {deploymentSpotLockSpotForCharger}},
  });
  dispatch(setSelectedSpotAction({id: 1}));
  dispatch(lockSpotAsyncAction.request({spot_id: 1}));
  dispatch(setSelectedSpotAction({id: 1}));
  expect(selectIsSpotLockInProgress(store.getState())).toBe(true);
  dispatch(setSelectedSpotAction({id: 2}));
  expect(selectIsSpotLockInProgress(store.getState())).toBe(false);
  await act(async () => rejectLock(new Error('REFUSED')));
  expect(selectIsSpotLockError(store.getState())).toBeNull();
  expect(selectFirstFailure(store.getState())).toMatchObject({names: ['North']});
});
