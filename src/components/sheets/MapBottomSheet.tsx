import {BottomSheetBackdrop, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet';
import {type ReactNode, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, Text} from '../../uikit';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {BaseBottomSheet} from './BaseBottomSheet';
import {getCollapsedPanelHeight} from './getPanelHeight';
import {CLOSED, SHEET_ANIMATION_CONFIG, useSheetControls} from './useSheetControls';

export interface MapBottomSheetControls {
  /** True while the sheet is expanded. */
  isBottomSheetScrollable: boolean;
  /** Collapses the sheet. Resolves when the animation has finished. */
  minimizeBottomSheet: () => Promise<void>;
  showBottomSheet: () => void;
  hideBottomSheet: () => void;
}

export interface MapBottomSheetProps {
  renderContent: (controls: MapBottomSheetControls) => ReactNode;
  minimizedHeight?: number;
  /** Opens the sheet at its full height. */
  isExpanded?: boolean;
  /** Set this if there is content to show on the first render. Otherwise, the sheet starts closed. */
  isInitiallyOpen?: boolean;
  onClosePress?: () => void;
  backdropPressBehavior?: 'collapse' | 'none';
  enableStickyStatusBar?: boolean;
  stickyStatusBarIntlId?: string;
  stickyStatusBarColor?: string;
}

const Backdrop = ({pressBehavior, ...props}: BottomSheetBackdropProps & {pressBehavior: 'collapse' | 'none'}) => (
  // With `enableTouchThrough`, the backdrop lets touches through to the map until the sheet is expanded. The backdrop
  // is hidden from screen readers, because the sheet already has a close button.
  <BottomSheetBackdrop
    {...props}
    accessible={false}
    accessibilityLabel={null}
    accessibilityHint={null}
    accessibilityRole={null}
    opacity={0.2}
    enableTouchThrough
    pressBehavior={pressBehavior}
  />
);
const CollapsingBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="collapse" />;
const InactiveBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="none" />;

/** Bottom sheet for map screens. The worker can drag it between a collapsed and an expanded height. */
export function MapBottomSheet({
  renderContent,
  minimizedHeight,
  isExpanded = false,
  isInitiallyOpen = false,
  onClosePress,
  backdropPressBehavior = 'collapse',
  enableStickyStatusBar = false,
  stickyStatusBarIntlId = $tk.views.SpotDetails.markSpotAsFull,
  stickyStatusBarColor = Colors.static.content.primaryDark,
}: MapBottomSheetProps) {
  const insets = useSafeAreaInsets();
  const [isBottomSheetScrollable, setIsBottomSheetScrollable] = useState(false);
  const {moveToIndex, onContentLayout, mountIndex, sheetProps} = useSheetControls(
    isInitiallyOpen ? Number(isExpanded) : CLOSED,
    index => setIsBottomSheetScrollable(index > 0),
  );

  const latestIsExpanded = useLatestRef(isExpanded);
  const moves = useMemo(
    () => ({
      minimizeBottomSheet: () => {
        moveToIndex(0);
        return new Promise<void>(resolve => setTimeout(resolve, SHEET_ANIMATION_CONFIG.duration));
      },
      showBottomSheet: () => moveToIndex(Number(latestIsExpanded.current)),
      hideBottomSheet: () => moveToIndex(CLOSED),
    }),
    [moveToIndex, latestIsExpanded],
  );

  const collapsedHeight = getCollapsedPanelHeight(insets, minimizedHeight);
  const snapPoints = useMemo(() => [collapsedHeight, '93.5%'], [collapsedHeight]);
  const banner = enableStickyStatusBar && (
    <View style={[styles.banner, {backgroundColor: stickyStatusBarColor}]}>
      <Text type="BodySAccent" color={Colors.white} numberOfLines={1} intlId={stickyStatusBarIntlId} />
    </View>
  );
  return (
    <BaseBottomSheet
      key={mountIndex}
      {...sheetProps}
      snapPoints={snapPoints}
      backdropComponent={backdropPressBehavior === 'collapse' ? CollapsingBackdrop : InactiveBackdrop}
      handle={{height: enableStickyStatusBar ? 8 : 24, banner, onClosePress}}
    >
      <View
        style={[styles.panel, {paddingBottom: insets.bottom}]}
        onLayout={({nativeEvent}) => onContentLayout(nativeEvent.layout.height - insets.bottom)}
      >
        {renderContent({isBottomSheetScrollable, ...moves})}
      </View>
    </BaseBottomSheet>
  );
}

const styles = StyleSheet.create({
  panel: {flex: 1, backgroundColor: Colors.layer.floor1},
  banner: {
    height: 38,
    marginBottom: -8,
    paddingBottom: 8,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
