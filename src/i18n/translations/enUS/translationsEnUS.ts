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

/**
 * Complete English translations. Their keys define the app's message IDs. Messages that another language lacks are
 * shown in English.
 */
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
