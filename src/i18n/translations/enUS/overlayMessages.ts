export const overlayMessages = {
  areaNotServiced: {
    title: 'Area is not supported',
  },
  locationDisabled: {
    title: 'Enable location access to visualize vehicles on the map',
    description:
      'Turning on Location services allows to display nearby vehicles and navigate inside the operational area.',
  },
  noNetwork: {
    title: 'Network connection is unavailable',
    message:
      'Lumora app needs network connection to continue. Please check your settings or wait for connection to restore.',
  },
  noBluetooth: {
    title: 'Turn on Bluetooth',
    message: 'Turning on Bluetooth allows locating nearby vehicles and simplifies their identification process.',
  },
  noBluetoothPermissions: {
    title: 'Allow Bluetooth access',
    message: 'Allowing Bluetooth usage enables locating nearby vehicles and simplifies the identification process.',
  },
};
