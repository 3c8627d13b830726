import {type ReactNode} from 'react';

import {Colors, Text, type TextProps} from '../../uikit';
import {BaseRowComponent, type BaseRowComponentProps} from './BaseRowComponent';

interface BaseRowTextComponentProps extends Omit<BaseRowComponentProps, 'children'> {
  textPrimary?: ReactNode;
  textPrimaryIntlId?: string;
  textPrimaryIntlValues?: TextProps['intlValues'];
  textPrimaryLines?: number;
  textPrimaryColor?: string;
  textExtra?: ReactNode;
  textExtraIntlId?: string;
  textExtraIntlValues?: TextProps['intlValues'];
  textExtraLines?: number;
  textSecondary?: ReactNode;
  textSecondaryIntlId?: string;
  textSecondaryIntlValues?: TextProps['intlValues'];
  textSecondaryLines?: number;
  textSecondaryColor?: string;
}

const RowText = (props: TextProps) => (props.intlId || props.children ? <Text {...props} /> : null);

export const BaseRowTextComponent = ({
  textPrimary,
  textPrimaryIntlId,
  textPrimaryIntlValues,
  textPrimaryLines,
  textPrimaryColor = Colors.content.primary,
  textExtra,
  textExtraIntlId,
  textExtraIntlValues,
  textExtraLines,
  textSecondary,
  textSecondaryIntlId,
  textSecondaryIntlValues,
  textSecondaryLines,
  textSecondaryColor = Colors.content.primary,
  ...rowProps
}: BaseRowTextComponentProps) => (
  <BaseRowComponent {...rowProps}>
    <RowText
      type="BodyMAccent"
      color={textPrimaryColor}
      numberOfLines={textPrimaryLines}
      intlId={textPrimaryIntlId}
      intlValues={textPrimaryIntlValues}
    >
      {textPrimary}
    </RowText>
    <RowText
      type="BodySRegular"
      numberOfLines={textExtraLines}
      intlId={textExtraIntlId}
      intlValues={textExtraIntlValues}
    >
      {textExtra}
    </RowText>
    <RowText
      type="BodySRegular"
      color={textSecondaryColor}
      numberOfLines={textSecondaryLines}
      intlId={textSecondaryIntlId}
      intlValues={textSecondaryIntlValues}
    >
      {textSecondary}
    </RowText>
  </BaseRowComponent>
);
