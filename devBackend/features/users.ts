/*
 * Seeds the workers of the development backend and handles their login, access tokens, logout and
 * profile. Login checks the credentials and stores a random refresh token in state.refresh_tokens,
 * pointing to the worker's id. The client then trades that token for an access token, and logout
 * deletes it. The stored users carry a password and status, so a user passes through toUserProfile
 * before it is sent as a profile.
 */
import {randomUUID} from 'node:crypto';

import {z} from 'zod';

import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import type {UserProfile} from '../../src/gen/didodoVazaz/records/UserProfile';
import {endpoints as operationUser} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {endpoints as noAuth} from '../../src/gen/didodoVazaz/rentalOperationUserNoAuth/endpoints';
import {throwApiError} from '../apiError';
import {cities} from '../cities';
import {type BackendFeature, createEndpointHandler, createPublicEndpointHandler} from '../feature';

/**
 * The stored form of a worker. toUserProfile drops exactly the three fields declared here and
 * passes on the rest, so a field added here reaches the client unless it is dropped there too.
 */
export interface User extends UserProfile {
  password: string;
  status: 'active' | 'not_active' | 'blocked' | 'temporarily_disabled';
  /** False if the worker is employed by another company. */
  is_in_house_worker: boolean;
}

/**
 * makeUser uses the role as the username, so each role may occur only once here; login picks the
 * first user with a matching name.
 */
const sampleWorkers: [role: ChargerType, firstName: string, lastName: string][] = [
  [ChargerType.CONTRACTOR, 'Milda', 'Rask'],
  [ChargerType.PATROL, 'Tomas', 'Verne'],
  [ChargerType.WAREHOUSE_MANAGER, 'Ines', 'Holt'],
  [ChargerType.ADMIN, 'Adam', 'Lindqvist'],
  [ChargerType.MECHANIC, 'Greta', 'Moss'],
  [ChargerType.ELECTRONIC_TECHNICIAN, 'Elias', 'Brandt'],
  [ChargerType.ADVANCED_CONTRACTOR, 'Nora', 'Dahl'],
  [ChargerType.CITY_OFFICIAL, 'Pavel', 'Orlik'],
];

/**
 * The lowercased first name becomes the username, so first names must differ: Ivo logs in as
 * "ivo".
 */
const driverNames: [firstName: string, lastName: string][] = [
  ['Ivo', 'Marsh'],
  ['Lena', 'Quill'],
  ['Oskar', 'Vernhart'],
  ['Petra', 'Lund'],
  ['Samir', 'Holtby'],
  ['Tilda', 'Rowe'],
  ['Yusuf', 'Brandon'],
  ['Zofia', 'Milden'],
];

/**
 * The id and the end of the phone number both come from the index, so each caller must pass an
 * index of its own. Index 0 gives id 101.
 */
const makeUser = ([role, first_name, last_name]: (typeof sampleWorkers)[number], index: number): User => ({
  id: 101 + index,
  username: role,
  password: 'Password1',
  status: 'active',
  first_name,
  last_name,
  phone: `+37060000${101 + index}`,
  email: `${first_name}.${last_name}@example.com`.toLowerCase(),
  roles: [role],
  is_in_house_worker: role !== ChargerType.CONTRACTOR && role !== ChargerType.ADVANCED_CONTRACTOR,
  cities: cities.map(({id, name}) => ({id, name})),
  pending_agreement_documents: [],
});

/**
 * The indexes continue after the sample workers to keep ids unique. With 8 samples (101 to 108),
 * the two special contractors get 109 and 110, and the 8 drivers 111 to 118. The last mechanic
 * uses index 98, so id 199, which leaves room for more drivers.
 */
export const seededUsers: User[] = [
  ...sampleWorkers.map(makeUser),
  {
    ...makeUser([ChargerType.CONTRACTOR, '', ''], sampleWorkers.length),
    username: 'nameless',
    email: 'nameless@example.com',
  },
  {
    ...makeUser([ChargerType.CONTRACTOR, 'Rosa', 'Veld'], sampleWorkers.length + 1),
    username: 'all_rounder',
    roles: [ChargerType.CONTRACTOR, ChargerType.MECHANIC],
  },
  // Add enough drivers to make the search in the driver list useful.
  ...driverNames.map(([firstName, lastName], index) => ({
    ...makeUser([ChargerType.CONTRACTOR, firstName, lastName], sampleWorkers.length + 2 + index),
    username: firstName.toLowerCase(),
  })),
  {
    ...makeUser([ChargerType.MECHANIC, '', ''], 98),
    username: 'nameless_mechanic',
    email: 'nameless.mechanic@example.com',
  },
];

/** Removes the fields that the API doesn't expose, such as the password. */
export const toUserProfile = ({
  password: _password,
  status: _status,
  is_in_house_worker: _isInHouse,
  ...profile
}: User): UserProfile => profile;

/**
 * Has an entry for each status except active. Login indexes it with the remaining statuses, so a
 * new status needs an entry here to compile.
 */
const loginErrorByUserStatus = {
  not_active: 'CHARGER_NOT_ACTIVE',
  blocked: 'OPERATION_USER_IS_BLOCKED',
  temporarily_disabled: 'CHARGER_IS_TEMPORARILY_DISABLED',
};

export const users: BackendFeature = {
  // Keyed by id, because tokens refer to workers by charger_id. A duplicate id would silently
  // replace the earlier user.
  seed: () => ({users: Object.fromEntries(seededUsers.map(user => [user.id, user])), refresh_tokens: {}}),
  handlers: [
    createPublicEndpointHandler(noAuth.chargerAuthenticate, {
      body: z.object({username: z.string(), password: z.string()}),
      handle: ({state, body}) => {
        const user = Object.values(state.users).find(({username}) => username === body.username);
        // An unknown username gives undefined here, which never equals the validated string, so it
        // fails just like a wrong password. As this runs before the status check, a blocked worker
        // with a wrong password also gets INVALID_CREDENTIALS.
        if (user?.password !== body.password) throwApiError(212, 'INVALID_CREDENTIALS');
        if (user.status !== 'active') throwApiError(211, loginErrorByUserStatus[user.status]);
        const refresh_token = randomUUID();
        state.refresh_tokens[refresh_token] = {charger_id: user.id};
        return {refresh_token};
      },
    }),
    createPublicEndpointHandler(noAuth.chargerGetAccessToken, {
      body: z.object({refresh_token: z.string()}),
      handle: ({state, body, issueAccessToken}) => {
        // The status is checked again on each exchange, so a worker who was blocked after login
        // can't get a new access token with a stored refresh token.
        const user = state.users[state.refresh_tokens[body.refresh_token]?.charger_id ?? ''];
        if (user?.status !== 'active') throwApiError(210, 'REFRESH_TOKEN_INVALID');
        return {access_token: issueAccessToken(user)};
      },
    }),
    createEndpointHandler(operationUser.chargerLogout, {
      body: z.object({refresh_token: z.string()}),
      handle: ({state, user, body}) => {
        // Deletes the token only if it belongs to the caller. Someone else's token, or one already
        // gone, is left alone without an error.
        if (state.refresh_tokens[body.refresh_token]?.charger_id === user.id)
          delete state.refresh_tokens[body.refresh_token];
        // On the phone page, all workers are at the same position. Remove this worker's pin, otherwise it would cover the
        // position of the next worker.
        delete state.charger_locations[user.id];
      },
    }),
    createEndpointHandler(operationUser.chargerProfile, {
      handle: ({user}) => ({profile: toUserProfile(user)}),
    }),
  ],
};
