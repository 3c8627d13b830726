import {isValidElement, type ReactElement} from 'react';
import {Image, type ImageSourcePropType, ScrollView, StyleSheet, View} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';
import {GestureHandlerTouchable} from '../buttons/GestureHandlerTouchable';
import {AppScreen} from './AppScreen';
import {Separator} from './Separator';

/** An image file or an SVG element. */
type AnswerImage = ImageSourcePropType | ReactElement;

interface YesNoSwitchProps {
  titleIntlId: string;
  messageIntlId: string;
  infoMessageIntlId?: string;
  infoMessageIntlValues?: TextProps['intlValues'];
  yesImage: AnswerImage;
  noImage: AnswerImage;
  onYesPress: () => void;
  onNoPress: () => void;
  onBackPress: () => void;
}

interface AnswerButtonProps {
  intlId: string;
  image: AnswerImage;
  onPress: () => void;
}

const AnswerButton = ({intlId, image, onPress}: AnswerButtonProps) => (
  <GestureHandlerTouchable containerStyle={styles.answer} style={styles.card} onPress={onPress}>
    {isValidElement(image) ? (
      <View style={styles.drawing}>{image}</View>
    ) : (
      <Image source={image as ImageSourcePropType} resizeMode="contain" style={styles.picture} />
    )}
    <Text type="BodyMAccent" style={styles.label} intlId={intlId} />
  </GestureHandlerTouchable>
);

/** Screen with a yes/no question and two large answer buttons. */
export const YesNoSwitch = ({
  titleIntlId,
  messageIntlId,
  infoMessageIntlId,
  infoMessageIntlValues,
  yesImage,
  noImage,
  onYesPress,
  onNoPress,
  onBackPress,
}: YesNoSwitchProps) => (
  <AppScreen headingIntlId={titleIntlId} actionButtonIcon="arrow-left" onActionButtonPress={onBackPress}>
    <Separator noPadding />
    <ScrollView tabIndex={0} alwaysBounceVertical={false} contentContainerStyle={styles.body}>
      <Text type="HeadingS" style={styles.text} intlId={messageIntlId} />
      <Text type="BodyMRegular" style={styles.text} intlId={infoMessageIntlId} intlValues={infoMessageIntlValues} />
      <View style={styles.answers}>
        <AnswerButton intlId={$tk.global.no} image={noImage} onPress={onNoPress} />
        <AnswerButton intlId={$tk.global.yes} image={yesImage} onPress={onYesPress} />
      </View>
    </ScrollView>
  </AppScreen>
);

const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    paddingVertical: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 24,
  },
  text: {textAlign: 'center'},
  answers: {alignSelf: 'stretch', flexDirection: 'row', gap: 16, marginTop: 20},
  answer: {flex: 1},
  card: {
    height: 175,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.border.separator,
  },
  picture: {flex: 1, width: '100%', marginBottom: 12},
  drawing: {flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: 12},
  label: {textTransform: 'uppercase'},
});
