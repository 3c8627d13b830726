import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {createExpoPermissionFunctions} from './permissions';

/** Fakes for system dialogs, which stay open until a test calls `phone.answerDialog`. */
export const createFakeSystemDialogs = (device: Device): NativeModules => {
  const makePicker = (name: 'date' | 'time') => ({
    open: (options: object) => device.openDialog(name, options),
    dismiss() {
      const open = device.dialogs.filter(dialog => dialog.name === name);
      for (const dialog of open) {
        device.dialogs.splice(device.dialogs.indexOf(dialog), 1);
        dialog.answer({action: 'dismissedAction'});
      }
      return device.resolveLater(open.length > 0);
    },
  });
  const photosPermission = createExpoPermissionFunctions(device, 'READ_MEDIA_IMAGES');
  return {
    RNCDatePicker: makePicker('date'),
    RNCTimePicker: makePicker('time'),
    // Material Design versions of both pickers. The library fails to load without them.
    RNCMaterialDatePicker: makePicker('date'),
    RNCMaterialTimePicker: makePicker('time'),
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      showAlert(options: object, _onError: unknown, onAction: (action: string, button?: unknown) => void) {
        void device
          .openDialog('alert', options)
          .then(button => device.runAppCode(() => onAction('buttonClicked', button)));
      },
    },
    ExponentImagePicker: {
      getMediaLibraryPermissionsAsync: photosPermission.get,
      requestMediaLibraryPermissionsAsync: photosPermission.request,
      getPendingResultAsync: () => device.resolveLater(null),
      /** The photo gallery is a separate app, so this app goes to the background. */
      async launchImageLibraryAsync(options: object) {
        device.setAppState('background');
        const photos = await device.openDialog('photos', options);
        device.setAppState('active');
        return photos;
      },
    },
  };
};
