import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {
  Button,
  Colors,
  PlaceholderType,
  PlainTextInput,
  TextInput,
  type TextInputProps,
  type TextInputRef,
  type TextInputSizeName,
  TextInputSizes,
} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const states: [string, TextInputProps][] = [
  ['empty', {}],
  ['filled', {defaultValue: 'Gedimino pr. 1'}],
  ['native', {placeholderType: PlaceholderType.native}],
  ['nativeFilled', {placeholderType: PlaceholderType.native, defaultValue: 'Gedimino pr. 1'}],
  ['error', {error: true, errorText: 'There is no such street.', defaultValue: 'Gedimino pr. 1'}],
  ['disabled', {editable: false, defaultValue: 'Gedimino pr. 1'}],
  ['disabledError', {editable: false, error: true, errorText: 'There is no such street.'}],
];

export function FieldsSection() {
  const [search, setSearch] = useState('');
  const field = useRef<TextInputRef>(null);
  return (
    <>
      {(Object.keys(TextInputSizes) as TextInputSizeName[]).map(size => (
        <GallerySample key={size} title={size}>
          {states.map(([state, props]) => (
            <View key={state} testID={`gallery.field.${size}.${state}.frame`}>
              <TextInput
                size={size}
                placeholder={`Street (${state})`}
                testID={`gallery.field.${size}.${state}`}
                {...props}
              />
            </View>
          ))}
          <TextInput
            size={size}
            placeholder="With an icon and an action"
            leftIconName="search"
            actionIconName="close-filled"
            actionRequiresText
            value={search}
            onChangeText={setSearch}
            onActionPress={() => setSearch('')}
            testID={`gallery.field.${size}.action`}
          />
        </GallerySample>
      ))}
      <GallerySample title="Secret, and focused from outside">
        <TextInput ref={field} placeholder="Password" secureTextEntry testID="gallery.field.secret" />
        <Button type="SecondarySmall" testID="gallery.field.focus" onPress={() => field.current?.focus()}>
          Focus
        </Button>
      </GallerySample>
      <GallerySample title="From 1 to 3 lines">
        <TextInput multiline maxNumberOfLines={3} placeholder="Comment" testID="gallery.field.multiline" />
      </GallerySample>
      <GallerySample title="PlainTextInput, from 2 to 5 lines">
        <View style={styles.plain}>
          <PlainTextInput
            multiline
            minNumberOfLines={2}
            maxNumberOfLines={5}
            placeholder="Comment"
            testID="gallery.field.plain"
          />
        </View>
      </GallerySample>
    </>
  );
}

const styles = StyleSheet.create({
  plain: {padding: 12, borderRadius: 8, borderWidth: 1, borderColor: Colors.border.neutralSecondary},
});
