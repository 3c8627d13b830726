import type {Ref} from 'react';
import {Text, type TextProps} from 'react-native';

interface IconFontManifest {
  icons: ReadonlyArray<{properties: {name: string; code: number}}>;
}

type IconNameOf<Selection extends IconFontManifest> = Selection['icons'][number]['properties']['name'];

export interface FontIconProps<Name extends string> extends TextProps {
  ref?: Ref<Text>;
  name: Name;
  size?: number;
  color?: string;
}

/** Creates a component that renders an icon from an icon font, given the icon's name. */
export function createIconSet<Selection extends IconFontManifest>(selection: Selection, fontFamily: string) {
  const glyphs = new Map<string, string>(
    selection.icons.map(({properties: {name, code}}) => [name, String.fromCodePoint(code)]),
  );
  return function IconSet({name, size = 24, color, style, ...rest}: FontIconProps<IconNameOf<Selection>>) {
    const glyph = glyphs.get(name);
    if (!glyph) return null;
    // Use React Native's `Text`. The kit's `Text` has a default color, which would override the color of the
    // surrounding text.
    return (
      // Hidden from screen readers, because the control that contains the icon has a label.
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
