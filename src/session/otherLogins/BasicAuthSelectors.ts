import type {SessionRootState} from '../sessionState';

export const BasicAuthSelectors = {
  selectAuthToken: (state: SessionRootState) => state.session.basic?.authToken,
  selectPhoneNumber: (state: SessionRootState) => state.session.basic?.phone,
  selectDeviceId: (state: SessionRootState) => state.session.basic?.deviceId,
};
