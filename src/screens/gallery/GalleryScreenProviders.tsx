import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {type ReactNode} from 'react';

import {DialogProvider} from '../../components/dialogs/DialogProvider';
import {PortalProvider} from '../../components/dialogs/PortalProvider';
import {Colors} from '../../uikit';

const Stack = createStackNavigator();

/** Provides the navigation and dialog contexts that components have on a real screen. */
export const GalleryScreenProviders = ({children}: {children: ReactNode}) => (
  <NavigationContainer>
    <PortalProvider>
      <DialogProvider>
        {/* Without `flex: 1`, the screen grows with its content instead of filling the page. */}
        <Stack.Navigator
          screenOptions={{headerShown: false, cardStyle: {flex: 1, backgroundColor: Colors.layer.floor1}}}
        >
          <Stack.Screen name="Gallery">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </DialogProvider>
    </PortalProvider>
  </NavigationContainer>
);
