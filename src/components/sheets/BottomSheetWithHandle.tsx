import {Sheet, type SheetProps} from './Sheet';

interface BottomSheetWithHandleProps extends Omit<SheetProps, 'handle'> {
  onClosePress?: () => void;
  hideGrip?: boolean;
}

export const BottomSheetWithHandle = ({onClosePress, hideGrip, ...rest}: BottomSheetWithHandleProps) => (
  <Sheet handle={{height: 25, hideGrip, onClosePress, inModal: true}} {...rest} />
);
