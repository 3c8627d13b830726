import type {Feature} from '../feature';
import {cityList} from './cities';

export interface AgreementDocument {
  id: number;
  title: string;
  /** HTML */
  content: string;
  button: string;
}

export interface User {
  id: number;
  username: string;
  password: string;
  /** Only an active worker can log in. */
  status: 'active' | 'not_active' | 'blocked' | 'temporarily_disabled';
  first_name: string;
  last_name: string;
  phone: string;
  email: string;
  roles: string[];
  cities: {id: number; name: string}[];
  pending_agreement_documents: AgreementDocument[];
}

declare module '../devState' {
  interface DevState {
    users: Record<string, User>;
  }
}

const people: [role: string, firstName: string, lastName: string][] = [
  ['contractor', 'Milda', 'Rask'],
  ['patrol', 'Tomas', 'Verne'],
  ['warehouse_manager', 'Ines', 'Holt'],
  ['admin', 'Adam', 'Lindqvist'],
  ['mechanic', 'Greta', 'Moss'],
  ['electronic_technician', 'Elias', 'Brandt'],
  ['advanced_contractor', 'Nora', 'Dahl'],
  ['city_official', 'Pavel', 'Orlik'],
];

const makeUser = ([role, first_name, last_name]: (typeof people)[number], index: number): User => ({
  id: 101 + index,
  username: role,
  password: 'Password1',
  status: 'active',
  first_name,
  last_name,
  phone: `+3706000010${1 + index}`,
  email: `${first_name}.${last_name}@example.com`.toLowerCase(),
  roles: [role],
  cities: cityList.map(({id, name}) => ({id, name})),
  pending_agreement_documents: [],
});

export const users: Feature = {
  seed: () => ({users: Object.fromEntries(people.map(makeUser).map(user => [user.id, user]))}),
};
