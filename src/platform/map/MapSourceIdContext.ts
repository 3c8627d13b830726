import {createContext} from 'react';

/** ID of the source that a layer belongs to. */
export const MapSourceIdContext = createContext('');
