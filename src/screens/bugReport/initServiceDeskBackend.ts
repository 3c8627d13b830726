import type {Store} from 'redux';

import {appConfig} from '../../app/config/appConfig';
import {clientEnv} from '../../app/config/clientEnv';
import {ServiceDeskBackend} from '../../bugReporter/client/ServiceDeskBackend';
import {getBuildNumber} from '../../platform/appInfo';
import {selectFeatureFlags} from '../../rdx/flags/flagsService';
import {getProfileFullName} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';
import {SessionSelectors} from '../../session/SessionSelectors';

/** Returns the URL of the worker's page in the operator's admin tool. */
function getAdminToolUserUrl(state: RootState): string {
  const userId = SessionSelectors.selectUserId(state);
  return appConfig.bugReportUserUrl && userId !== undefined ? `${appConfig.bugReportUserUrl}/${userId}` : '-';
}

export const initServiceDeskBackend = ({getState}: Store<RootState>) =>
  new ServiceDeskBackend({
    // Read the state for each report, because feature flags, login and profile may change.
    getConfig: async () => {
      const state = getState();
      const titles: Record<string, string | undefined> = appConfig.bugReportTitles;
      return {
        serviceDeskAuthToken: selectFeatureFlags(state).bugReporter.service_desk_token,
        serviceDeskUrl: appConfig.serviceDeskUrl,
        serviceDeskId: String(appConfig.serviceDeskId),
        requestTypeId: appConfig.bugReportRequestTypeId,
        title: titles[clientEnv.APP_STAGE ?? ''],
        reportedBy: getProfileFullName(state),
        appVersion: `${appConfig.version} (${getBuildNumber()})`,
        additionalRequestFieldValues: {
          labels: ['charger_app'],
          components: [{name: appConfig.bugReportComponent}],
          [appConfig.bugReportUserField]: getAdminToolUserUrl(state),
        },
      };
    },
  });
