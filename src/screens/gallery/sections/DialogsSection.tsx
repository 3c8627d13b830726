import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonText} from '../../../components/buttons/ButtonText';
import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {type DisplayableError} from '../../../components/dialogs/errorTitleAndMessage';
import {useDialog} from '../../../components/dialogs/useDialog';
import {useErrorDialog} from '../../../components/dialogs/useErrorDialog';
import {Colors} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const errors: Record<string, DisplayableError> = {
  validation: {
    message: 'ValidationError',
    validatorResults: [
      {property: 'value', error: 'bad form'},
      {property: 'type', error: 'unknown'},
    ],
  },
  titles: {response: {message: 'titles'}, message: 'titles'},
  constructor: {response: {message: 'constructor'}, message: 'constructor'},
  vehicle: {response: {message: 'VEHICLE_NOT_FOUND'}},
};

function DialogButtons({onWarning}: {onWarning: () => void}) {
  const {show} = useDialog();
  const {showErrorDialog} = useErrorDialog();

  const showB = () =>
    show({title: 'B', message: 'Covers A', buttonIntl: $tk.actions.ok, primaryButtonIntl: $tk.actions.continueAnyway});
  const openDialogByName: Record<string, () => void> = {
    'A, then B': () => {
      show({
        title: 'A',
        message: 'Comes back when B closes',
        iconName: 'info',
        iconTint: Colors.content.primary,
        iconBackgroundColor: Colors.bg.neutralSecondary,
        buttonIntl: $tk.actions.ok,
      });
      showB();
    },
    'long text': () =>
      show({
        title: 'More than a screen',
        message: 'The buttons stay in reach while the text scrolls. '.repeat(40),
        buttonIntl: $tk.actions.ok,
      }),
    ...Object.fromEntries(
      Object.entries(errors).map(([name, error]) => [
        name,
        () => showErrorDialog(error, {buttonIntl: $tk.actions.dismiss}),
      ]),
    ),
    warning: onWarning,
  };
  return (
    <>
      {Object.entries(openDialogByName).map(([name, open]) => (
        <ButtonText key={name} variant="primary" onPress={open} testID={`gallery.dialog.${name}`}>
          {name}
        </ButtonText>
      ))}
    </>
  );
}

const warning = {
  response: {error_data: {title: 'Careful', text: 'The deployment spot is almost full', type: 'warning'}},
};

export function DialogsSection() {
  const [isShown, setIsShown] = useState(true);
  const [hasWarning, setHasWarning] = useState(false);
  return (
    <View style={styles.screen}>
      <GallerySample title="Dialogs, each opened by its button">
        {isShown && <DialogButtons onWarning={() => setHasWarning(true)} />}
      </GallerySample>
      <DismissibleErrorDialog error={hasWarning ? warning : undefined} onDismiss={() => setHasWarning(false)} />
      <ButtonText onPress={() => setTimeout(() => setIsShown(false), 1500)} testID="gallery.dialog.leave">
        Leave after a while
      </ButtonText>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, gap: 24, padding: 16}});
