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
  View,
} from 'react-native';

import {Button} from '../button/Button';
import {Dialog} from '../dialog/Dialog';
import {MessageDialog} from '../dialog/MessageDialog';
import {Icon} from '../icon/Icon';
import {Image} from '../image/Image';
import {TouchableHighlight, TouchableOpacity} from '../press/touchables';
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

const keepComponentType = <Component extends ElementType>(component: Component): Component => component;

const builtins = {
  ActivityIndicator: keepComponentType(ActivityIndicator),
  Image: keepComponentType(NativeImage),
  ImageBackground: keepComponentType(ImageBackground),
  InputAccessoryView: keepComponentType(InputAccessoryView),
  KeyboardAvoidingView: keepComponentType(KeyboardAvoidingView),
  RefreshControl: keepComponentType(RefreshControl),
  SafeAreaView: keepComponentType(SafeAreaView),
  ScrollView: keepComponentType(ScrollView),
  SectionList: keepComponentType(SectionList),
  Switch: keepComponentType(Switch),
  Text: keepComponentType(NativeText),
  TextInput: keepComponentType(NativeTextInput),
  TouchableHighlight: keepComponentType(TouchableHighlight),
  TouchableOpacity: keepComponentType(TouchableOpacity),
  View: keepComponentType(View),
};

/**
 * Returns the given component with its exact type. The members of `typed`, such as `typed.View`, are React Native's
 * components and those of the kit.
 */
export const typed = extendWithMethods(keepComponentType, {
  ...builtins,
  AnimatedImage: keepComponentType(AnimatedImage),
  Button: keepComponentType(Button),
  CheckBox: keepComponentType(CheckBox),
  Dialog: keepComponentType(Dialog),
  Icon: keepComponentType(Icon),
  Image: keepComponentType(Image),
  MessageDialog: keepComponentType(MessageDialog),
  PlainTextInput: keepComponentType(PlainTextInput),
  SearchInput: keepComponentType(SearchInput),
  RadioButton: keepComponentType(RadioButton),
  SnackBar: keepComponentType(SnackBar),
  Spinner: keepComponentType(Spinner),
  Text,
  TextInput: keepComponentType(TextInput),
  Toggle: keepComponentType(Toggle),
});
