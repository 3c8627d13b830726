import {type EdgeInsets} from 'react-native-safe-area-context';

export const PANEL_HEIGHT_DEFAULT = 310;
const COLLAPSED_HEIGHT_REDUCTION = 20;

type BottomInset = Pick<EdgeInsets, 'bottom'> | null;

export const getPanelHeight = (insets?: BottomInset, height = PANEL_HEIGHT_DEFAULT): number =>
  height + (insets?.bottom ?? 0);

/** Returns the height of a map's bottom sheet while it is collapsed. */
export const getCollapsedPanelHeight = (insets?: BottomInset, height?: number): number =>
  getPanelHeight(insets, height) - COLLAPSED_HEIGHT_REDUCTION;
