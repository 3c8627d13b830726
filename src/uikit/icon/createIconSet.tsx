import type {Ref} from 'react';
import {Text, type TextProps} from 'react-native';

interface IconSelection {
  icons: ReadonlyArray<{properties: {name: string; code: number}}>;
}

type IconNameOf<Selection extends IconSelection> = Selection['icons'][number]['properties']['name'];

export interface IconSetProps<Name extends string> extends TextProps {
  ref?: Ref<Text>;
  name: Name;
  size?: number;
  color?: string;
}

/** Makes the component that draws a glyph of an icon font by its name. */
export function createIconSet<Selection extends IconSelection>(selection: Selection, fontFamily: string) {
  const glyphs = new Map<string, string>(
    selection.icons.map(({properties: {name, code}}) => [name, String.fromCodePoint(code)]),
  );
  return function IconSet({name, size = 24, color, style, ...rest}: IconSetProps<IconNameOf<Selection>>) {
    const glyph = glyphs.get(name);
    if (!glyph) return null;
    // React Native's own text: the kit's would put its default colour over that of the enclosing text.
    return (
      // A glyph has no name of its own: what it stands for is said by the control around it.
      <Text
        aria-hidden
        selectable={false}
        allowFontScaling={false}
        {...rest}
        style={[{fontFamily, fontSize: size, color}, style]}
      >
        {glyph}
      </Text>
    );
  };
}
