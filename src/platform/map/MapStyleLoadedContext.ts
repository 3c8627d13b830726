import {createContext} from 'react';

/** False while the map is loading another style. */
export const MapStyleLoadedContext = createContext(true);
