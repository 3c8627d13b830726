import {createContext} from 'react';

/** False while the map takes another style. */
export const MapStyleContext = createContext(true);
