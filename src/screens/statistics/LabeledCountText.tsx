import {type ReactNode} from 'react';

import {Colors, type FontTypeName, Text, type TextProps} from '../../uikit';

interface LabeledCountTextProps {
  count: ReactNode;
  countType?: FontTypeName;
  labelIntlId: string;
  labelIntlValues?: TextProps['intlValues'];
  labelColor?: string;
}

/** Shows a large number followed by its label. */
export const LabeledCountText = ({
  count,
  countType = 'HeadingL',
  labelIntlId,
  labelIntlValues,
  labelColor = Colors.content.secondary,
}: LabeledCountTextProps) => (
  <Text type="BodyMRegular">
    {/* Without this role, screen readers would announce the number as a heading. */}
    <Text type={countType} accessibilityRole="text">
      {count}
    </Text>{' '}
    <Text type="BodyMRegular" color={labelColor} intlId={labelIntlId} intlValues={labelIntlValues} />
  </Text>
);
