import {type EdgeInsets} from 'react-native-safe-area-context';

export const PANEL_HEIGHT_DEFAULT = 310;
const COLLAPSED_HEIGHT_REDUCTION = 20;

type BottomInset = Pick<EdgeInsets, 'bottom'> | null;

export const getPanelHeight = (insets?: BottomInset, height = PANEL_HEIGHT_DEFAULT): number =>
  height + (insets?.bottom ?? 0);

/** Height of the collapsed bottom sheet on a map. */
export const getCollapsedPanelHeight = (insets?: BottomInset, height?: number): number =>
  getPanelHeight(insets, height) - COLLAPSED_HEIGHT_REDUCTION;
