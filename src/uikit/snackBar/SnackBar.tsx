import {memo, type ReactNode, useMemo, useState} from 'react';
import {Animated, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {ElevationStyles} from '../colors/ElevationStyles';
import {getHitSlop} from '../helpers/getHitSlop';
import {Image} from '../image/Image';
import {type ImageSource} from '../image/imageSource';
import {TouchableOpacity} from '../press/touchables';
import {AnimationInjector} from '../stateAnimation/AnimationInjector';
import {extendAnimationStyles, type StateStyleMap} from '../stateAnimation/transitions';
import {type IntlValuesMap, Text} from '../text/Text';

const SnackBarState = {visible: 'visible', hidden: 'hidden'} as const;
type SnackBarStateName = keyof typeof SnackBarState;

const BaseSnackBarContainerStyle: ViewStyle = {
  position: 'absolute',
  zIndex: 10,
  flexDirection: 'row',
  backgroundColor: Colors.bg.neutralPrimary,
  shadowColor: Colors.static.content.keyDark,
  borderRadius: 8,
  padding: 16,
};

const SnackBarContainerStyles: StateStyleMap<SnackBarStateName, ViewStyle> = {
  visible: {...ElevationStyles.medium, opacity: 1},
  hidden: {...ElevationStyles.none, opacity: 0},
};

export type SnackBarProps = {
  title?: string;
  titleIntlId?: string;
  titleIntlValues?: IntlValuesMap;
  message?: string;
  messageIntlId?: string;
  messageIntlValues?: IntlValuesMap;
  image?: ImageSource;
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonText?: string;
  buttonTextIntlId?: string;
  buttonTextIntlValues?: IntlValuesMap;
  onButtonPress?: () => void;
  /** If there is a secondary button, both buttons are placed in a row below the text. */
  secondaryButtonText?: string;
  secondaryButtonTextIntlId?: string;
  secondaryButtonTextIntlValues?: IntlValuesMap;
  onSecondaryButtonPress?: () => void;
};

type SnackBarButtonProps = {
  text?: string;
  intlId?: string;
  intlValues?: IntlValuesMap;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
};

function SnackBarButton({text, intlId, intlValues, onPress, style}: SnackBarButtonProps): ReactNode {
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={getHitSlop(8)} onPress={onPress}>
      <View style={style}>
        <Text type="BodyMAccent" color={Colors.content.actionPrimaryInverted} intlId={intlId} intlValues={intlValues}>
          {text}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

export const SnackBar = memo(function SnackBar({
  title,
  titleIntlId,
  titleIntlValues,
  message,
  messageIntlId,
  messageIntlValues,
  image,
  visible = true,
  style,
  buttonText,
  buttonTextIntlId,
  buttonTextIntlValues,
  onButtonPress,
  secondaryButtonText,
  secondaryButtonTextIntlId,
  secondaryButtonTextIntlValues,
  onSecondaryButtonPress,
}: SnackBarProps): ReactNode {
  const [fade, setFade] = useState({visible, hasEnded: false});
  // Each change of `visible` starts a new fade. Keep rendering the text until the snack bar has faded out.
  if (fade.visible !== visible) setFade({visible, hasEnded: false});
  const hasContent = visible || !fade.hasEnded;
  const hasTwoButtons = !!(secondaryButtonText || secondaryButtonTextIntlId);
  const hasButton = !!(buttonText || buttonTextIntlId);
  const animationStyles = useMemo(() => extendAnimationStyles(SnackBarContainerStyles, style), [style]);
  const primaryButton = {
    text: buttonText,
    intlId: buttonTextIntlId,
    intlValues: buttonTextIntlValues,
    onPress: onButtonPress,
  };

  return (
    <AnimationInjector
      animationState={visible ? SnackBarState.visible : SnackBarState.hidden}
      animationStyles={animationStyles}
      onAnimationFinished={() => setFade({visible, hasEnded: true})}
    >
      <Animated.View
        accessibilityLiveRegion="assertive"
        // While the snack bar is invisible, touches must reach the views behind it.
        pointerEvents={visible ? 'auto' : 'none'}
        style={[BaseSnackBarContainerStyle, hasTwoButtons ? styles.column : styles.row]}
      >
        {image ? (
          <View style={styles.image}>
            <Image fastImage source={image} tintColor={Colors.content.primaryInverted} style={styles.imageSize} />
          </View>
        ) : null}
        {hasContent && (
          <View style={styles.texts}>
            {title || titleIntlId ? (
              <Text
                type="BodyMAccent"
                color={Colors.content.primaryInverted}
                intlId={titleIntlId}
                intlValues={titleIntlValues}
              >
                {title}
              </Text>
            ) : null}
            <Text
              type="BodySRegular"
              color={Colors.content.primaryInverted}
              intlId={messageIntlId}
              intlValues={messageIntlValues}
              style={styles.message}
            >
              {message}
            </Text>
          </View>
        )}
        {hasContent && !hasTwoButtons && hasButton && <SnackBarButton {...primaryButton} style={styles.onlyButton} />}
        {hasContent && hasTwoButtons && (
          <View style={styles.buttons}>
            <SnackBarButton
              text={secondaryButtonText}
              intlId={secondaryButtonTextIntlId}
              intlValues={secondaryButtonTextIntlValues}
              onPress={onSecondaryButtonPress}
              style={styles.secondaryButton}
            />
            <SnackBarButton {...primaryButton} style={styles.primaryButton} />
          </View>
        )}
      </Animated.View>
    </AnimationInjector>
  );
});

const styles = StyleSheet.create({
  row: {alignItems: 'center'},
  column: {flexDirection: 'column'},
  image: {marginRight: 12, marginVertical: -2},
  imageSize: {width: 24, height: 24},
  texts: {flex: 1},
  message: {flex: 1},
  onlyButton: {marginLeft: 16, marginVertical: -2},
  buttons: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end', marginTop: 8},
  secondaryButton: {marginLeft: 16, marginRight: 12},
  primaryButton: {marginLeft: 16},
});
