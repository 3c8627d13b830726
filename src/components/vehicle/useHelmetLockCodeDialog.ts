import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {clearVehicleHelmetLockStateAction} from '../../rdx/vehicle/equipment/actions';
import {selectVehicleHelmetLockCode} from '../../rdx/vehicle/equipment/selectors';
import {Colors} from '../../uikit';
import {useDialog} from '../dialogs/useDialog';

export function useHelmetLockCodeDialog(): void {
  const dispatch = useDispatch();
  const {show} = useDialog();
  const code = useSelector(selectVehicleHelmetLockCode);
  useEffect(() => {
    if (!code) return;
    show({
      title: code,
      messageIntlId: $tk.views.VehicleCard.helmetLockCode,
      iconName: 'helmet',
      iconTint: Colors.content.primary,
      iconBackgroundColor: Colors.content.secondary,
      buttonIntl: $tk.actions.dismiss,
      onButtonPress: () => dispatch(clearVehicleHelmetLockStateAction()),
    });
  }, [code, show, dispatch]);
}
