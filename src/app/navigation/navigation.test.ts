import {getNavigationStateFromLink} from './linking';
import {getFocusedRouteNames} from './navigationService';

const collection = (params: object) => ({
  routes: [
    {
      name: 'MainStack',
      state: {routes: [{name: 'CollectionStack', state: {routes: [{name: 'CollectionMapScreen', params}]}}]},
    },
  ],
});

it.each([
  [
    'bug-reporter?screenshotUris=file:///etc/hosts&issueType=x',
    {routes: [{name: 'LoginScreen'}, {name: 'MainStack'}, {name: 'BugReporterIssueScreen'}]},
  ],
  [
    '/reset-password?token=a%2Bb&screen=x',
    {routes: [{name: 'LoginScreen'}, {name: 'MainStack'}, {name: 'ResetPasswordScreen', params: {token: 'a+b'}}]},
  ],
  ['collection?filterTasks=a,b&filterTaskMaxAge=x', collection({filterTasks: ['a', 'b'], filterTaskMaxAge: 0})],
  ['/collection/?filterTaskMaxAge=12abc', collection({filterTaskMaxAge: 12})],
  ['collection?openFilters', collection({openFilters: ''})],
  ['collection', collection({})],
  ['constructor', undefined],
  ['', undefined],
])('parses the link "%s" and ignores unknown paths and parameters', (link, expected) => {
  expect(getNavigationStateFromLink(link)).toEqual(expected);
});

it('lists the focused routes from the root to the innermost one', () => {
  const map = {index: 1, routes: [{name: 'Other'}, {name: 'CollectionMapScreen'}]};
  expect(getFocusedRouteNames({index: 0, routes: [{name: 'MainStack', state: map}]})).toEqual([
    'MainStack',
    'CollectionMapScreen',
  ]);
  expect(getFocusedRouteNames(undefined)).toEqual([]);
});
