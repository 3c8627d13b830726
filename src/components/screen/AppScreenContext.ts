import {createContext} from 'react';

/** True inside an `AppScreen`. It already applies the safe area insets, so its children must not add them again. */
export const AppScreenContext = createContext(false);
