import {useIntl} from 'react-intl';

import {Colors, Text} from '../../../uikit';

export const RepairHistoryItemDate = ({timeStamp}: {timeStamp: number}) => (
  <Text type="BodySRegular" color={Colors.content.secondary}>
    {useIntl().formatDate(timeStamp * 1000, {
      day: 'numeric',
      month: 'short',
      year: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      hourCycle: 'h23',
    })}
  </Text>
);
