import {type FontTypeName, FontTypes, Text} from '../../../uikit';

export function TextsSection() {
  return (Object.keys(FontTypes) as FontTypeName[]).map(type => (
    <Text key={type} type={type} testID={`gallery.text.${type}`}>
      {type} 1,190.47
    </Text>
  ));
}
