import type BottomSheet from '@gorhom/bottom-sheet';
import {BottomSheetBackdrop, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet';
import {type ReactNode, useCallback, useMemo, useRef, useState} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {Easing, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, Text} from '../../uikit';
import {useLatest} from '../../utils/hooks/useLatest';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {getCollapsedPanelHeight} from './getPanelHeight';
import {Sheet} from './Sheet';

// Fast at first: on a slow phone the first frame already shows something of the content.
const ANIMATION = {duration: 250, easing: Easing.out(Easing.cubic)};
const AT_ONCE = {duration: 0};

export interface MapBottomSheetControls {
  /** True while the sheet is expanded. */
  isBottomSheetScrollable: boolean;
  /** Resolves when the sheet has collapsed. */
  minimizeBottomSheet: () => Promise<void>;
  showBottomSheet: () => void;
  hideBottomSheet: () => void;
}

export interface MapBottomSheetProps {
  renderContent: (controls: MapBottomSheetControls) => ReactNode;
  /** The collapsed height. */
  minimizedHeight?: number;
  /** Opens the sheet at its full height. */
  isExpanded?: boolean;
  /** Whether the first drawing already has something to show. */
  isOpenAtFirst?: boolean;
  onClosePress?: () => void;
  backdropPressBehavior?: 'close' | 'none';
  enableStickyStatusBar?: boolean;
  stickyStatusBarIntlId?: string;
  stickyStatusBarColor?: string;
}

const Backdrop = ({pressBehavior, ...props}: BottomSheetBackdropProps & {pressBehavior: 'close' | 'none'}) => (
  // The map behind a collapsed sheet takes touches, from the first moment on.
  // The sheet has a close button for those who do not see where it ends.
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
const ClosingBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="close" />;
const PassiveBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="none" />;

/** The panel of the map screens, dragged between a collapsed and an expanded height. */
export function MapBottomSheet({
  renderContent,
  minimizedHeight,
  isExpanded = false,
  isOpenAtFirst = false,
  onClosePress,
  backdropPressBehavior = 'close',
  enableStickyStatusBar = false,
  stickyStatusBarIntlId = $tk.views.SpotDetails.markSpotAsFull,
  stickyStatusBarColor = Colors.static.content.primaryDark,
}: MapBottomSheetProps) {
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const [isBottomSheetScrollable, setIsBottomSheetScrollable] = useState(false);
  const latest = useLatest({isExpanded, bottomInset: insets.bottom});
  // The library ignores requests that come before the first layout.
  const layout = useRef({isFirst: true, height: 0, isShowWaiting: false, isHideWaiting: false});

  const isHidden = useRef(true);
  // Only the library itself knows when it can move for the first time: to open it earlier, it starts anew.
  const [firstIndex, setFirstIndex] = useState(isOpenAtFirst ? Number(isExpanded) : -1);

  // Where the sheet stands, which after a return to the screen is not always where the library believes it to be.
  const openness = useSharedValue(firstIndex);
  const nextCheck = useRef<ReturnType<typeof setTimeout>>(undefined);
  const checkThatHidden = useCallback(
    (delay = 2 * ANIMATION.duration) => {
      clearTimeout(nextCheck.current);
      nextCheck.current = setTimeout(() => {
        if (!isHidden.current || openness.get() <= -1) return;
        // It closes only what it has opened.
        sheet.current?.snapToIndex(0, AT_ONCE);
        sheet.current?.close(AT_ONCE);
        checkThatHidden(50);
      }, delay);
    },
    [openness],
  );
  useUnmount(() => clearTimeout(nextCheck.current));

  const showBottomSheet = useCallback(() => {
    const {isExpanded, bottomInset} = latest.current;
    isHidden.current = false;
    layout.current.isHideWaiting = false;
    // A screen that covers the map takes its height away for a while.
    layout.current.isShowWaiting = layout.current.height <= bottomInset && !layout.current.isFirst;
    if (layout.current.isFirst) setFirstIndex(Number(isExpanded));
    else if (!layout.current.isShowWaiting) sheet.current?.snapToIndex(Number(isExpanded));
  }, [latest]);

  const hideBottomSheet = useCallback(() => {
    isHidden.current = true;
    layout.current.isShowWaiting = false;
    layout.current.isHideWaiting = layout.current.height <= 0;
    if (!layout.current.isHideWaiting) sheet.current?.close();
    checkThatHidden();
  }, [checkThatHidden]);

  const controls = useMemo(
    () => ({
      isBottomSheetScrollable,
      minimizeBottomSheet: () => {
        sheet.current?.collapse();
        return new Promise<void>(resolve => setTimeout(resolve, ANIMATION.duration));
      },
      showBottomSheet,
      hideBottomSheet,
    }),
    [isBottomSheetScrollable, showBottomSheet, hideBottomSheet],
  );

  const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
    const isBack = layout.current.height <= 0 && !layout.current.isFirst;
    layout.current.height = nativeEvent.layout.height;
    layout.current.isFirst = false;
    if (layout.current.isShowWaiting) showBottomSheet();
    if (layout.current.isHideWaiting) hideBottomSheet();
    if (isHidden.current) checkThatHidden(isBack ? 0 : undefined);
  };

  const onChange = (index: number) => {
    setIsBottomSheetScrollable(index > 0);
    // The library ignores a closing that comes right after an opening.
    if (index >= 0 && isHidden.current) sheet.current?.close();
  };

  const collapsedHeight = getCollapsedPanelHeight(insets, minimizedHeight);
  const banner = enableStickyStatusBar && (
    <View style={[styles.banner, {backgroundColor: stickyStatusBarColor}]}>
      <Text type="BodySAccent" color={Colors.white} numberOfLines={1} intlId={stickyStatusBarIntlId} />
    </View>
  );
  return (
    <Sheet
      key={firstIndex}
      ref={sheet}
      index={firstIndex}
      animatedIndex={openness}
      snapPoints={useMemo(() => [collapsedHeight, '93.5%'], [collapsedHeight])}
      animationConfigs={ANIMATION}
      backdropComponent={backdropPressBehavior === 'close' ? ClosingBackdrop : PassiveBackdrop}
      handle={{height: enableStickyStatusBar ? 8 : 24, banner, onClosePress}}
      onChange={onChange}
    >
      <View style={[styles.panel, {paddingBottom: insets.bottom}]} onLayout={onLayout}>
        {renderContent(controls)}
      </View>
    </Sheet>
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
