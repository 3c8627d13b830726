import {type ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';

interface BatteryScannerTopBarProps extends Pick<
  ComponentProps<typeof AppBarTransparent>,
  'actionButtonIcon' | 'onActionButtonPress'
> {
  title?: string;
  titleIntlId?: string;
}

export const BatteryScannerTopBar = ({title, titleIntlId, ...button}: BatteryScannerTopBarProps) => (
  <SafeAreaView edges={['top']} style={styles.bar}>
    <AppBarTransparent accent={Accent.LIGHT} heading={title} headingIntlId={titleIntlId} {...button} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
