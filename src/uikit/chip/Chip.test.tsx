import {render, screen} from '@testing-library/react-native';
import {type ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {Chip} from './Chip';
import {getStartsOrEndsWithEmoji, removeEmojis} from './emoji';

it.each([
  ['', false, false],
  ['  ', false, false],
  ['🚲', true, true],
  ['🚲 bike', true, false],
  ['bike 🚲', false, true],
  [undefined, false, false],
])('detects emojis at the start and end of %j, even when called twice', (text, hasEmojiStart, hasEmojiEnd) => {
  expect(getStartsOrEndsWithEmoji(text)).toEqual({hasEmojiStart, hasEmojiEnd});
  expect(getStartsOrEndsWithEmoji(text)).toEqual({hasEmojiStart, hasEmojiEnd});
});

it('removes all emojis and trims the text', () => {
  expect(removeEmojis('🚲 one 👩‍🔧 two 🔋')).toBe('one  two');
});

it.each<[ComponentProps<typeof Chip>, number, number]>([
  [{size: 'small', label: 'x'}, 8, 8],
  [{size: 'small', label: 'x', iconName: 'close'}, 8, 6],
  [{size: 'large', label: 'x', iconName: 'close'}, 12, 8],
  [{size: 'small', label: '🚲 x', adjustForEmoji: true}, 7, 8],
  [{size: 'large', label: 'x 🚲', adjustForEmoji: true}, 12, 9],
  [{size: 'medium', label: 'x 🚲', iconName: 'close', adjustForEmoji: true}, 12, 10],
  [{size: 'medium', label: 'x 🚲'}, 12, 12],
])('sets the right padding for %j', (props, paddingLeft, paddingRight) => {
  render(<Chip testID="chip" {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('chip').props.style)).toMatchObject({paddingLeft, paddingRight});
});
