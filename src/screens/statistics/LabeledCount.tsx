import {type ReactNode} from 'react';

import {Colors, type FontTypeName, Text, type TextProps} from '../../uikit';

interface LabeledCountProps {
  count: ReactNode;
  countType?: FontTypeName;
  labelIntlId: string;
  labelIntlValues?: TextProps['intlValues'];
  labelColor?: string;
}

/** A large number and what it counts. */
export const LabeledCount = ({
  count,
  countType = 'HeadingL',
  labelIntlId,
  labelIntlValues,
  labelColor = Colors.content.secondary,
}: LabeledCountProps) => (
  <Text type="BodyMRegular">
    {/* Not the heading that the type would make of it. */}
    <Text type={countType} accessibilityRole="text">
      {count}
    </Text>{' '}
    <Text type="BodyMRegular" color={labelColor} intlId={labelIntlId} intlValues={labelIntlValues} />
  </Text>
);
