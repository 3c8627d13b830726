import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {createExpoPermission} from './permissions';

/** Dialogs that wait for the worker: a test answers them with `phone.answerDialog`. */
export const fakeSystemDialogs = (device: Device): NativeModules => {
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
  const photosPermission = createExpoPermission(device, 'READ_MEDIA_IMAGES');
  return {
    RNCDatePicker: makePicker('date'),
    RNCTimePicker: makePicker('time'),
    // Google's look of both, which the library loads beside them.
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
      /** The gallery is an app of its own, and this one pauses beneath it. */
      async launchImageLibraryAsync(options: object) {
        device.setAppState('background');
        const photos = await device.openDialog('photos', options);
        device.setAppState('active');
        return photos;
      },
    },
  };
};
