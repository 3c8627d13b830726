import {type ReactNode} from 'react';

import type {RepairSessionHistoryItem} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {MechanicStatisticsSessionHistoryItem} from './MechanicStatisticsSessionHistoryItem';
import {SessionHistoryList} from './SessionHistoryList';

interface MechanicStatisticsSessionHistoryProps {
  /** Repairs by day. The keys have the format "MM-dd-yyyy". */
  sessionHistory?: Record<string, readonly RepairSessionHistoryItem[]>;
  showDate?: boolean;
  /** Shown above the history, and scrolls with it. */
  children: ReactNode;
}

export const MechanicStatisticsSessionHistory = (props: MechanicStatisticsSessionHistoryProps) => (
  <SessionHistoryList
    {...props}
    getId={({id}) => id}
    renderItem={item => <MechanicStatisticsSessionHistoryItem sessionHistoryItem={item} />}
  />
);
