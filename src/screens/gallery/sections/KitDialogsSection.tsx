import {type ComponentProps, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Button, Colors, Text} from '../../../uikit';
import {Dialog} from '../../../uikit/dialog/Dialog';
import {DialogButtonDirection} from '../../../uikit/dialog/DialogButtons';
import {DialogChildrenPosition, MessageDialog} from '../../../uikit/dialog/MessageDialog';

type SampleDialogProps = Omit<ComponentProps<typeof MessageDialog>, 'primaryButton'> & {hasOneButton?: boolean};

const message = 'The battery has to be swapped before the ride.';
const sampleDialogs: Record<string, SampleDialogProps> = {
  row: {title: 'Swap the battery?', message},
  column: {title: 'Swap the battery?', message, buttonDirection: DialogButtonDirection.column},
  rowInModal: {title: 'Swap the battery?', message, modal: true},
  columnInModal: {
    title: 'Swap the battery?',
    message,
    modal: true,
    buttonDirection: DialogButtonDirection.column,
    image: {uri: '/__photos/snack.png'},
  },
  oneButton: {title: 'The battery is swapped.', hasOneButton: true},
  below: {
    title: 'With more below',
    message,
    hasOneButton: true,
    childrenPosition: DialogChildrenPosition.below,
    children: <Text type="BodySRegular">An element of the caller</Text>,
  },
};

export function KitDialogsSection() {
  const [shown, setShown] = useState<string>();
  const [presses, setPresses] = useState(0);
  const close = () => setShown(undefined);
  const {hasOneButton, ...sample} = sampleDialogs[shown ?? ''] ?? {};
  const buttons = {
    primaryButton: {children: 'Swap', testID: 'gallery.kitDialogs.primary', onPress: close},
    secondaryButton: hasOneButton
      ? undefined
      : {children: 'Later', testID: 'gallery.kitDialogs.secondary', onPress: close},
  };
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <Button type="Secondary" testID="gallery.kitDialogs.page" onPress={() => setPresses(count => count + 1)}>
          {`The page was pressed ${presses} times`}
        </Button>
        {[...Object.keys(sampleDialogs), 'plain'].map(name => (
          <Button key={name} testID={`gallery.kitDialogs.${name}`} onPress={() => setShown(name)}>
            {name}
          </Button>
        ))}
      </ScrollView>
      {shown === 'plain' && (
        <Dialog {...buttons} testID="gallery.kitDialogs.dialog">
          <Text style={styles.plain}>Anything of the caller, without a form of its own.</Text>
        </Dialog>
      )}
      {shown && shown !== 'plain' && (
        <MessageDialog
          {...buttons}
          {...sample}
          modalProps={{onRequestClose: close}}
          testID="gallery.kitDialogs.dialog"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.layer.floor0},
  page: {padding: 24, gap: 16},
  plain: {padding: 24},
});
