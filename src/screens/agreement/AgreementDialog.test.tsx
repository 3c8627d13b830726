import {act, fireEvent, screen} from '@testing-library/react-native';

import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {getUserProfileAsyncAction} from '../../rdx/profile/actions';
import {renderInApp} from '../../testing/renderInApp';
import {AgreementDialog} from './AgreementDialog';

// Jest can't load the HTML renderer.
jest.mock('../../components/media/HTMLContent', () => ({HTMLContent: () => null}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('removes each document when it has been confirmed, and does not show it again if an outdated profile arrives', async () => {
  const documents = ['Rules', 'Location'].map((title, id) => ({id, title, content: '<p>Text</p>', button: 'I agree'}));
  const profile = {id: 7, pending_agreement_documents: documents} as unknown as UserProfile;
  const chargerSaveAgreement = jest.fn(async () => ({}));
  chargerSaveAgreement.mockRejectedValueOnce(new Error('NO'));
  const profileRequests: ((response: object) => void)[] = [];
  const chargerProfile = () => new Promise<never>(resolve => profileRequests.push(resolve as () => void));
  const {dispatch} = renderInApp(<AgreementDialog />, {
    actions: [getUserProfileAsyncAction.success({profile})],
    serverApi: {rentalOperationUser: {chargerSaveAgreement, chargerProfile}},
  });
  dispatch(getUserProfileAsyncAction.request());
  const pressAgree = () => act(async () => void fireEvent.press(screen.getByText('I agree')));
  await pressAgree();
  expect(screen.getByText('Rules')).toBeTruthy();
  // Reloads the profile after the failure, because the document may have been withdrawn.
  expect(profileRequests).toHaveLength(2);
  await pressAgree();
  // The second tap of a double tap.
  await pressAgree();
  expect(screen.getByText('Location')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(300));
  await pressAgree();
  expect(screen.queryByText('I agree')).toBeNull();
  await act(async () => profileRequests[0]!({profile}));
  expect(screen.queryByText('I agree')).toBeNull();
  expect(profileRequests).toHaveLength(4);
});
