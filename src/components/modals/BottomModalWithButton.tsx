import {type ReactNode} from 'react';

import {Button, type ButtonTypeName, type IconName, Text, type TextProps} from '../../uikit';
import {BottomModal} from './BottomModal';

export interface BottomModalWithButtonProps {
  isVisible: boolean;
  title?: string;
  titleIntlId?: string;
  titleIntlValues?: TextProps['intlValues'];
  description?: string;
  descriptionIntlId?: string;
  descriptionIntlValues?: TextProps['intlValues'];
  iconName?: IconName;
  iconBackgroundColor?: string;
  children?: ReactNode;
  buttonPrimaryTitleIntl?: string;
  onButtonPrimaryPress?: () => void;
  buttonPrimaryType?: ButtonTypeName;
  buttonPrimaryIconName?: IconName;
  pending?: boolean;
  buttonSecondaryTitleIntl?: string;
  onButtonSecondaryPress?: () => void;
  buttonSecondaryType?: ButtonTypeName;
}

/** Pressing a button doesn't close the modal. The parent component has to set `isVisible` to false. */
export function BottomModalWithButton({
  title,
  description,
  descriptionIntlId,
  descriptionIntlValues,
  children,
  buttonPrimaryTitleIntl,
  onButtonPrimaryPress,
  buttonPrimaryType = 'Primary',
  buttonPrimaryIconName,
  pending,
  buttonSecondaryTitleIntl,
  onButtonSecondaryPress,
  buttonSecondaryType = 'Secondary',
  ...modal
}: BottomModalWithButtonProps) {
  const ids = $tid.components.BottomModal;
  return (
    <BottomModal
      titleText={title}
      onBackPress={onButtonSecondaryPress}
      {...modal}
      footer={
        <>
          {buttonPrimaryTitleIntl && (
            <Button
              type={buttonPrimaryType}
              intlId={buttonPrimaryTitleIntl}
              iconName={buttonPrimaryIconName}
              pending={pending}
              onPress={onButtonPrimaryPress}
              testID={ids.primaryButton}
            />
          )}
          {buttonSecondaryTitleIntl && (
            <Button
              type={buttonSecondaryType}
              intlId={buttonSecondaryTitleIntl}
              onPress={onButtonSecondaryPress}
              testID={ids.secondaryButton}
            />
          )}
        </>
      }
    >
      {(descriptionIntlId || description) && (
        <Text
          type="BodyMRegular"
          intlId={descriptionIntlId}
          intlValues={descriptionIntlValues}
          style={modal.iconName && {textAlign: 'center'}}
          testID={ids.description}
        >
          {description}
        </Text>
      )}
      {children}
    </BottomModal>
  );
}
