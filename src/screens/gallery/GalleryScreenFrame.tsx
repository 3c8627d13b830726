import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {type ReactNode} from 'react';

import {DialogProvider} from '../../components/dialogs/DialogProvider';
import {PortalProvider} from '../../components/dialogs/PortalProvider';
import {Colors} from '../../uikit';

const Stack = createStackNavigator();

/** Lets samples ask, as on any screen, whether they are in focus, and show dialogs. */
export const GalleryScreenFrame = ({children}: {children: ReactNode}) => (
  <NavigationContainer>
    <PortalProvider>
      <DialogProvider>
        {/* Without a style a card that fills the page grows with its content. */}
        <Stack.Navigator
          screenOptions={{headerShown: false, cardStyle: {flex: 1, backgroundColor: Colors.layer.floor1}}}
        >
          <Stack.Screen name="Gallery">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </DialogProvider>
    </PortalProvider>
  </NavigationContainer>
);
