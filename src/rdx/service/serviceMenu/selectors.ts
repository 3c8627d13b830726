import type {RootState} from '../../rootState';

export const selectIsScooterServiceMenuOpen = (state: RootState) => state.service.ui.serviceMenu.isScooterMenuOpen;
