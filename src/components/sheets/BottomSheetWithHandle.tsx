import {BaseBottomSheet, type BaseBottomSheetProps} from './BaseBottomSheet';

interface BottomSheetWithHandleProps extends Omit<BaseBottomSheetProps, 'handle'> {
  onClosePress?: () => void;
  hideGrip?: boolean;
}

export const BottomSheetWithHandle = ({onClosePress, hideGrip, ...rest}: BottomSheetWithHandleProps) => (
  <BaseBottomSheet handle={{height: 25, hideGrip, onClosePress, inModal: true}} {...rest} />
);
