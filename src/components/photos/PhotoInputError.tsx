import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {PhotoInput, type PhotoInputProps} from './PhotoInput';

interface PhotoInputErrorProps extends PhotoInputProps {
  errorIntl?: string;
}

export const PhotoInputError = ({errorIntl, ...rest}: PhotoInputErrorProps) => (
  <View>
    <PhotoInput {...rest} />
    {errorIntl && <Text style={styles.error} intlId={errorIntl} />}
  </View>
);

const styles = StyleSheet.create({error: {marginTop: 6, fontSize: 14, color: Colors.content.dangerPrimary}});
