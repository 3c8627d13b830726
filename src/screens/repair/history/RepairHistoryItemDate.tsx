import {useIntl} from 'react-intl';

import {Colors, Text} from '../../../uikit';

export function RepairHistoryItemDate({timeStamp}: {timeStamp: number}) {
  const {formatDate} = useIntl();
  return (
    <Text type="BodySRegular" color={Colors.content.secondary}>
      {formatDate(timeStamp * 1000, {
        day: 'numeric',
        month: 'short',
        year: 'numeric',
        hour: 'numeric',
        minute: 'numeric',
        hourCycle: 'h23',
      })}
    </Text>
  );
}
