import {createContext} from 'react';

/** The id of the source around a layer. */
export const MapSourceContext = createContext('');
