import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {withSpring} from 'react-native-reanimated';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {Button, Colors, Spinner, Text, TextInput} from '../../uikit';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {BugReporterHomeHeader} from './BugReporterHomeHeader';
import {BugReporterPageLayout} from './BugReporterPageLayout';
import {categoryPlaceholders, categoryTitles, type IssueType} from './issueTypes';
import {ScreenshotAddThumbnail} from './ScreenshotAddThumbnail';
import {ScreenshotThumbnail} from './ScreenshotThumbnail';
import {useDeviceSize} from './useDeviceSize';
import {useFocusWhenIdle} from './useFocusWhenIdle';
import {useKeyboardAvoiding} from './useKeyboardAvoiding';

const MAX_SCREENSHOTS = 3;
const KEYBOARD_ANIMATION_CONFIG = {damping: 500, stiffness: 1000, mass: 3, overshootClamping: true};
const customerSupportNotice = [
  'Hi, for reporting issues relating to customer support. Please head over to the Support section for help.',
  'If this is feedback regarding help or support flows, please select product feedback in the previous screen.',
].join('\n\n');

const doNothing = () => {};

interface BugReporterIssueViewProps {
  issueType?: IssueType;
  description: string;
  setDescription: (text: string) => void;
  screenshotUris: string[];
  setScreenshotUris: (uris: string[]) => void;
  /** Small text below the screenshots. */
  notice?: string;
  onPressClose: () => void;
  onPressHelp?: () => void;
  onPressShare?: () => void;
  onPressEditScreenshot: (uri: string) => void;
  /** Must show the result, including errors. The returned promise must never reject. */
  onPressSendReport: (issueType: IssueType) => Promise<void>;
  /** Overrides the device's safe area insets. */
  safeAreaInsets?: EdgeInsets;
}

/** Form for a bug report. The parent component stores the input and sends the report. */
export const BugReporterIssueView = memo(function BugReporterIssueView({
  issueType = 'generic',
  description,
  setDescription,
  screenshotUris,
  setScreenshotUris,
  notice,
  onPressClose,
  onPressHelp,
  onPressShare,
  onPressEditScreenshot,
  onPressSendReport,
  safeAreaInsets,
}: BugReporterIssueViewProps) {
  const {isSmallDevice} = useDeviceSize();
  const [errorText, setErrorText] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const latestUris = useLatestRef(screenshotUris);

  const isGeneric = issueType === 'generic';
  const isForSupport = issueType === 'forCustomerSupport';
  const isForEngineers = issueType === 'logsForEngineers';
  const isDescriptionRequired = !isForSupport && !isForEngineers;
  const hasHeading = isGeneric || isForSupport;
  const title = categoryTitles[issueType];
  const buttonText = isForSupport ? 'Go to support' : 'Send report';
  const tileSize = isSmallDevice ? 60 : 72;
  const lines = isSmallDevice ? 2 : 3;

  const field = useFocusWhenIdle(isDescriptionRequired);
  const {animatedStyle} = useKeyboardAvoiding((keyboardVisible, keyboardEndCoordinates) => {
    'worklet';
    const height = keyboardVisible ? (keyboardEndCoordinates?.height ?? 0) : 0;
    return {marginBottom: withSpring(height, KEYBOARD_ANIMATION_CONFIG)};
  });

  const changeDescription = (text: string) => {
    setDescription(text);
    setErrorText('');
  };
  const send = async () => {
    if (isDescriptionRequired && !description) {
      setErrorText('Please add a description');
      return;
    }
    setIsBusy(true);
    await onPressSendReport(issueType);
    setIsBusy(false);
  };
  const removeScreenshot = (removed: string) => {
    if (!isBusy) setScreenshotUris(screenshotUris.filter(uri => uri !== removed));
  };

  // While the report is being sent, the buttons stay visible, but do nothing.
  const help = isBusy ? doNothing : onPressHelp;
  const share = isBusy ? doNothing : onPressShare;

  return (
    <BugReporterPageLayout
      safeAreaInsets={safeAreaInsets}
      footerStyle={animatedStyle}
      footer={
        <Button
          type={isSmallDevice ? 'PrimarySmall' : 'Primary'}
          accessibilityLabel={buttonText}
          disabled={isBusy}
          onPress={send}
        >
          {isBusy ? <Spinner size={24} /> : buttonText}
        </Button>
      }
    >
      <BugReporterHomeHeader
        backIconName={isGeneric ? 'close' : 'arrow-left'}
        title={hasHeading ? undefined : title}
        onPressClose={onPressClose}
        onPressHelp={isForEngineers ? undefined : help}
        onPressShare={isGeneric || isForEngineers ? share : undefined}
      />
      {hasHeading && (
        <Text type="HeadingM" style={styles.heading}>
          {title}
        </Text>
      )}
      {isForSupport ? (
        <Text type="BodyMRegular">{customerSupportNotice}</Text>
      ) : (
        <>
          <TextInput
            ref={field}
            multiline
            minNumberOfLines={lines}
            maxNumberOfLines={lines}
            placeholder={categoryPlaceholders[issueType]}
            value={description}
            onChangeText={changeDescription}
            error={!!errorText}
            errorText={errorText}
            editable={!isBusy}
            keyboardAppearance="light"
          />
          <View style={styles.tiles}>
            {screenshotUris.map(uri => (
              <ScreenshotThumbnail
                key={uri}
                imageUri={uri}
                size={tileSize}
                hasRemoveButton
                onRemove={removeScreenshot}
                onPress={onPressEditScreenshot}
              />
            ))}
            {screenshotUris.length < MAX_SCREENSHOTS && (
              <ScreenshotAddThumbnail
                size={tileSize}
                // Read the latest list, because it may change while the worker is choosing a photo.
                onAdd={uri => setScreenshotUris([...latestUris.current, uri])}
              />
            )}
          </View>
          {!!notice && (
            <Text type="BodyXSRegular" color={Colors.content.secondary}>
              {notice}
            </Text>
          )}
        </>
      )}
    </BugReporterPageLayout>
  );
});

const styles = StyleSheet.create({
  heading: {marginBottom: 20},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', marginTop: 16},
});
