import {createContext} from 'react';

/** True inside an `AppScreen`, which already applies the safe area insets. */
export const AppScreenContext = createContext(false);
