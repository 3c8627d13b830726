import type {DeployPhotoScreenParams} from '../../../app/navigation/AppParamList';
import type {DeploySessionDetail} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';

export const createDeployPhotoScreenNavigationProps = ({
  photos,
  initialIndex = 0,
}: Pick<DeployPhotoScreenParams, 'photos'> & Partial<DeployPhotoScreenParams>): DeployPhotoScreenParams => ({
  photos,
  initialIndex,
});

export const createDeployPhotoDetailsScreenParams = (sessionDetails: DeploySessionDetail) => ({sessionDetails});
