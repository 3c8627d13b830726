import {createContext} from 'react';

/** True inside an `AppScreen`, which already keeps clear of the system's bars. */
export const AppScreenContext = createContext(false);
