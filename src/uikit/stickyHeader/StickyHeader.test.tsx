import {render, screen} from '@testing-library/react-native';
import {StatusBar} from 'react-native';
import {makeMutable} from 'react-native-reanimated';

import {Colors} from '../colors/Colors';
import {StickyHeader, type StickyHeaderProps} from './StickyHeader';
import {StickyHeaderTitle, type StickyHeaderTitleProps} from './StickyHeaderTitle';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

it.each<[StickyHeaderTitleProps, number, number]>([
  [{}, 66, 66],
  [{hasFloatingIcons: true}, 62, 62],
  [{numberOfIconsRight: 2}, 118, 118],
  [{align: 'left', numberOfIconsLeft: 0}, 24, 66],
  [{paddingHorizontal: 10}, 10, 10],
])('leaves room for the buttons next to a title with %j', (props, marginLeft, marginRight) => {
  render(<StickyHeaderTitle {...props} title="Title" />);
  expect(screen.toJSON()).toHaveStyle({marginLeft, marginRight});
});

it.each<[Partial<StickyHeaderProps>, object[]]>([
  [{statusBarStyle: 'light-content'}, [{barStyle: 'light-content', backgroundColor: Colors.black}]],
  [{statusBarStyle: 'dark-content'}, [{barStyle: 'dark-content', backgroundColor: Colors.static.bg.keyLight}]],
  [{hidden: true}, []],
])('sets the status bar for %j', (props, statusBars) => {
  render(<StickyHeader scrollY={makeMutable(0)} {...props} />);
  expect(screen.UNSAFE_queryAllByType(StatusBar).map(({props: set}) => set)).toEqual(statusBars);
});
