import {act, fireEvent, screen} from '@testing-library/react-native';

import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {HttpClientError} from '../../http/HttpClientError';
import {getUserProfileAsyncAction} from '../../rdx/profile/actions';
import {renderInApp} from '../../testing/renderInApp';
import {AgreementDialog} from './AgreementDialog';

// Jest can't load the HTML renderer.
jest.mock('../../components/media/HTMLContent', () => ({HTMLContent: () => null}));

it('reloads the profile instead of sending a second response if only the reload has failed', async () => {
  const document = {id: 1, title: 'Rules', content: '<p>Wear a vest.</p>', button: 'I agree'};
  const profile = {id: 7, pending_agreement_documents: [document]} as unknown as UserProfile;
  const chargerSaveAgreement = jest.fn(async () => ({}));
  const chargerProfile = jest.fn().mockRejectedValueOnce(new HttpClientError.RequestError('LOST'));
  chargerProfile.mockResolvedValue({profile: {...profile, pending_agreement_documents: []}});
  renderInApp(<AgreementDialog />, {
    actions: [getUserProfileAsyncAction.success({profile})],
    serverApi: {rentalOperationUser: {chargerSaveAgreement, chargerProfile}},
  });
  const pressAgree = () => act(async () => void fireEvent.press(screen.getByText('I agree')));
  await pressAgree();
  expect(chargerProfile).toHaveBeenCalledTimes(1);
  await pressAgree();
  expect(screen.queryByText('Rules')).toBeNull();
  expect(chargerSaveAgreement).toHaveBeenCalledTimes(1);
});
