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

const getTyped = <Component extends ElementType>(component: Component): Component => component;

const builtins = {
  ActivityIndicator: getTyped(ActivityIndicator),
  Image: getTyped(NativeImage),
  ImageBackground: getTyped(ImageBackground),
  InputAccessoryView: getTyped(InputAccessoryView),
  KeyboardAvoidingView: getTyped(KeyboardAvoidingView),
  RefreshControl: getTyped(RefreshControl),
  SafeAreaView: getTyped(SafeAreaView),
  ScrollView: getTyped(ScrollView),
  SectionList: getTyped(SectionList),
  Switch: getTyped(Switch),
  Text: getTyped(NativeText),
  TextInput: getTyped(NativeTextInput),
  TouchableHighlight: getTyped(TouchableHighlight),
  TouchableOpacity: getTyped(TouchableOpacity),
  View: getTyped(View),
};

/** The typed form of any component, with ready-made ones of the platform's components and of the kit's own. */
export const typed = extendWithMethods(getTyped, {
  ...builtins,
  AnimatedImage: getTyped(AnimatedImage),
  Button: getTyped(Button),
  CheckBox: getTyped(CheckBox),
  Dialog: getTyped(Dialog),
  Icon: getTyped(Icon),
  Image: getTyped(Image),
  MessageDialog: getTyped(MessageDialog),
  PlainTextInput: getTyped(PlainTextInput),
  SearchInput: getTyped(SearchInput),
  RadioButton: getTyped(RadioButton),
  SnackBar: getTyped(SnackBar),
  Spinner: getTyped(Spinner),
  Text,
  TextInput: getTyped(TextInput),
  Toggle: getTyped(Toggle),
});
