import type {ElementType} from 'react';
import {
  ActivityIndicator,
  Image as NativeImage,
  ImageBackground,
  InputAccessoryView,
  KeyboardAvoidingView,
  RefreshControl,
  SafeAreaView,
  ScrollView,
  SectionList,
  Switch,
  Text as NativeText,
  TextInput as NativeTextInput,
  TouchableHighlight,
  TouchableOpacity,
  View,
} from 'react-native';

import {Button} from '../button/Button';
import {Dialog} from '../dialog/Dialog';
import {MessageDialog} from '../dialog/MessageDialog';
import {Icon} from '../icon/Icon';
import {Image} from '../image/Image';
import {SearchInput} from '../searchInput/SearchInput';
import {SnackBar} from '../snackBar/SnackBar';
import {AnimatedImage} from '../spinner/AnimatedImage';
import {Spinner} from '../spinner/Spinner';
import {CheckBox} from '../switches/CheckBox';
import {RadioButton} from '../switches/RadioButton';
import {Toggle} from '../switches/Toggle';
import {Text} from '../text/Text';
import {PlainTextInput} from '../textInput/PlainTextInput';
import {TextInput} from '../textInput/TextInput';
import {extendWithMethods} from './extendWithMethods';

const asTyped = <Component extends ElementType>(component: Component): Component => component;

const builtins = {
  ActivityIndicator: asTyped(ActivityIndicator),
  Image: asTyped(NativeImage),
  ImageBackground: asTyped(ImageBackground),
  InputAccessoryView: asTyped(InputAccessoryView),
  KeyboardAvoidingView: asTyped(KeyboardAvoidingView),
  RefreshControl: asTyped(RefreshControl),
  SafeAreaView: asTyped(SafeAreaView),
  ScrollView: asTyped(ScrollView),
  SectionList: asTyped(SectionList),
  Switch: asTyped(Switch),
  Text: asTyped(NativeText),
  TextInput: asTyped(NativeTextInput),
  TouchableHighlight: asTyped(TouchableHighlight),
  TouchableOpacity: asTyped(TouchableOpacity),
  View: asTyped(View),
};

/**
 * Returns the given component with its exact type. The members of `typed`, such as `typed.View`, are React Native's
 * components and those of the kit.
 */
export const typed = extendWithMethods(asTyped, {
  ...builtins,
  AnimatedImage: asTyped(AnimatedImage),
  Button: asTyped(Button),
  CheckBox: asTyped(CheckBox),
  Dialog: asTyped(Dialog),
  Icon: asTyped(Icon),
  Image: asTyped(Image),
  MessageDialog: asTyped(MessageDialog),
  PlainTextInput: asTyped(PlainTextInput),
  SearchInput: asTyped(SearchInput),
  RadioButton: asTyped(RadioButton),
  SnackBar: asTyped(SnackBar),
  Spinner: asTyped(Spinner),
  Text,
  TextInput: asTyped(TextInput),
  Toggle: asTyped(Toggle),
});
