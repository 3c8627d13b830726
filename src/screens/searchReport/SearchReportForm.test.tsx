import {act, fireEvent, screen} from '@testing-library/react-native';

import {createDeferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {SearchReportForm} from './SearchReportForm';

const mockPhoto = createDeferred<{assets: object[]}>();
jest.mock('../../components/photos/useLaunchCamera', () => ({
  useLaunchCamera: () => ({launchCamera: () => mockPhoto.promise}),
}));

it('keeps dictated text that arrives while the camera is opening', async () => {
  renderInApp(<SearchReportForm isCreating={false} onSubmit={() => {}} />);
  const getInput = () => screen.getByTestId($tid.screens.SearchReportScreen.issueDescriptionInput);
  fireEvent.changeText(getInput(), 'Behind the');
  fireEvent.press(screen.getByText('Add photo'));
  fireEvent.changeText(getInput(), 'Behind the locked gate');
  await act(async () => mockPhoto.resolve({assets: [{uri: 'file:///a.jpg', fileName: 'a.jpg'}]}));
  expect(screen.getByText('Replace photo')).toBeTruthy();
  expect(getInput().props.value).toBe('Behind the locked gate');
});
