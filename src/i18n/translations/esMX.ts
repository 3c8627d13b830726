import merge from 'lodash/merge';

import {translationsEsES} from './esES';

/** Mexican Spanish. Uses the translations for Spain, except for the messages below. */
export const translationsEsMX: typeof translationsEsES = merge({}, translationsEsES, {
  global: {waitingForLocation: 'Esperando la localización'},
  errors: {VEHICLE_NOT_FOUND: 'El vehículo solicitado no existe'},
  overlayMessages: {
    areaNotServiced: {title: 'Área sin servicio'},
    locationDisabled: {
      title: 'Activa la localización',
      description: 'Active los servicios de localización para que Zelvo Charger pueda continuar.',
    },
  },
  actions: {done: 'Listo'},
  views: {
    Disabled: {title: 'Ay-ay'},
    Login: {username: 'Correo electrónico', buttonText: 'Iniciar sesión'},
    Profile: {signOut: 'Cerrar sesión'},
  },
});
