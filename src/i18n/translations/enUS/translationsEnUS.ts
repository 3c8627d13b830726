import {actions} from './actions';
import {errors} from './errors';
import {global} from './global';
import {iconButtons} from './iconButtons';
import {menu} from './menu';
import {news} from './news';
import {overlayMessages} from './overlayMessages';
import {screenTitles} from './screenTitles';
import {vehicleStatuses} from './vehicleStatuses';
import {views} from './views/views';

/** The complete catalogue: its keys are the app's message ids, its texts stand in for what other languages lack. */
export const translationsEnUS = {
  appName: 'Lumora',
  appNamePrelive: 'Lumora Prelive',
  global,
  errors,
  overlayMessages,
  actions,
  menu,
  iconButtons,
  screenTitles,
  vehicleStatuses,
  views,
  news,
};
