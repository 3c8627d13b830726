import type {FileReference} from '../../../platform/createFormData.types';
import {defineEndpoint} from '../endpoint';
import type {
  DeploySessionCheckOutResponse,
  DeploySessionFinishResponse,
  DeploySessionPreparation,
} from '../records/DeploySession';
import type {DeploySessionDetail, GalleryPhoto, PhotoCluster} from '../records/DeploySessionPhotos';
import type {EntityId} from '../records/freeForm';

export const deploySessionEndpoints = {
  deploySessionCheckOut: defineEndpoint<{
    body: {vehicle_uuid: string; is_scanned: boolean};
    reply: DeploySessionCheckOutResponse;
  }>('POST', '/deploySession/checkOut', 'JWT', 'body'),
  deploySessionFinish: defineEndpoint<{
    body: {
      vehicle_uuids: string[];
      photo_url: string;
      deploy_options: {ignore_failures: boolean; support_generic_fail_reasons: boolean};
    };
    reply: DeploySessionFinishResponse;
  }>('POST', '/deploySession/finish', 'JWT', 'body'),
  deploySessionGetClusteredPhotos: defineEndpoint<{reply: {clusters: PhotoCluster[]}}>(
    'POST',
    '/deploySession/getClusteredPhotos',
    'JWT',
  ),
  deploySessionGetGalleryPhotos: defineEndpoint<{reply: {photos: GalleryPhoto[]}}>(
    'POST',
    '/deploySession/getGalleryPhotos',
    'JWT',
  ),
  deploySessionGetSessionDetail: defineEndpoint<{
    body: {session_id: EntityId};
    reply: DeploySessionDetail;
  }>('POST', '/deploySession/getSessionDetail', 'JWT', 'body'),
  deploySessionLockVehicles: defineEndpoint<{
    body: {vehicle_uuids: string[]};
  }>('POST', '/deploySession/lockVehicles', 'JWT', 'body'),
  deploySessionPrepare: defineEndpoint<{
    body: {vehicle_uuid: string; is_scanned: boolean};
    reply: DeploySessionPreparation;
  }>('POST', '/deploySession/prepare', 'JWT', 'body'),
  deploySessionUploadPhoto: defineEndpoint<{
    files: {file: FileReference};
    reply: {asset_url: string};
  }>('POST', '/deploySession/uploadPhoto', 'JWT', 'files'),
};
