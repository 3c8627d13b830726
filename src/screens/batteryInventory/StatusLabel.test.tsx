import {screen} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {StatusLabel} from './StatusLabel';

it('shows a status that the server has added since this version of the app', () => {
  renderInApp(<StatusLabel status={'in_review' as never} />);
  expect(screen.getByText('In review')).toBeTruthy();
});
