import {z} from 'zod';

import {OperationUserAgreementState} from '../../src/gen/didodoVazaz/enums/OperationUserAgreementState';
import type {AgreementDocument} from '../../src/gen/didodoVazaz/records/UserProfile';
import {endpoints} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNextId} from '../getNextId';
import {BACKEND_ORIGIN} from '../origin';

export interface AgreementAnswer {
  id: number;
  charger_id: number;
  agreement_document_id: number | string;
  state: OperationUserAgreementState;
}

const safetyRules = [
  'Wear the company vest whenever you leave the van.',
  'Park the van only where it blocks neither a cycle lane nor a kerb ramp.',
  'Lift at most two batteries at a time.',
  'Bring a warm or swollen battery to the sand box at once, and call your shift lead.',
  'Leave every vehicle upright, with the handlebar turned inwards.',
  'Keep a metre and a half of pavement free for wheelchairs and prams.',
  'Report a damaged vehicle before you load it.',
  'Hand over the keys of the van at the end of your shift.',
];

const agreementDocuments: AgreementDocument[] = [
  {
    id: 1,
    title: 'Safety on the road',
    button: 'I have read this',
    content: `
      <p>These rules hold from the first of the month for everyone who works <b>on the street</b>.
      Read them to the end before you confirm.</p>
      <ul>${safetyRules.map(rule => `<li>${rule}</li>`).join('')}</ul>
      <p><img src="${BACKEND_ORIGIN}/__photos/main-street.png" width="640" height="480" alt="Houses along the main street at dusk"></p>
      <h3>Parking</h3>
      <p>Along the main street, as in the picture, vehicles stand side by side at the wall, and the way past them
      stays free. If there is no room left, take the rest to the next spot, and never stack them.</p>
      <h3>Weather</h3>
      <p>In a storm, lay the vehicles down and stop deploying until your shift lead calls. In frost, keep charged
      batteries in the heated box.</p>
      <p>All rules with examples are in the <a href="https://example.com/handbook">field handbook</a>.</p>`,
  },
  {
    id: 2,
    title: 'Your location during the shift',
    button: 'Agree',
    content: '<p>While you are on shift, the app sends your position to your team, so that routes do not overlap.</p>',
  },
];

export const agreements: BackendFeature = {
  seed: () => ({agreement_answers: {}}),
  dataSets: {
    agreements: state => {
      for (const user of Object.values(state.users)) user.pending_agreement_documents = agreementDocuments;
    },
  },
  handlers: [
    createEndpointHandler(endpoints.chargerSaveAgreement, {
      body: z.object({
        agreement_document_id: z.union([z.number(), z.string()]),
        state: z.enum(OperationUserAgreementState),
      }),
      handle: ({state, user, body}) => {
        const {agreement_document_id} = body;
        const isAnswered = Object.values(state.agreement_answers).some(
          known => known.charger_id === user.id && known.agreement_document_id === agreement_document_id,
        );
        // The worker may have pressed the button twice, so a repeated answer isn't an error.
        if (isAnswered) return;
        if (!user.pending_agreement_documents.some(({id}) => id === agreement_document_id))
          throwApiError(400, 'NOT_EXISTS');
        const id = getNextId(state.agreement_answers);
        state.agreement_answers[id] = {id, charger_id: user.id, ...body};
        user.pending_agreement_documents = user.pending_agreement_documents.filter(
          document => document.id !== agreement_document_id,
        );
      },
    }),
  ],
};
