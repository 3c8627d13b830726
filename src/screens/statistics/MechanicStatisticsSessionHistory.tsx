import {type ReactNode} from 'react';

import type {RepairSessionHistoryItem} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {MechanicStatisticsSessionHistoryItem} from './MechanicStatisticsSessionHistoryItem';
import {SessionHistoryList} from './SessionHistoryList';

interface MechanicStatisticsSessionHistoryProps {
  /** Repairs keyed by day, in the format "MM-dd-yyyy". */
  sessionHistory?: Record<string, readonly RepairSessionHistoryItem[]>;
  showDate?: boolean;
  /** Content above the history. It scrolls together with the history. */
  children: ReactNode;
}

export const MechanicStatisticsSessionHistory = (props: MechanicStatisticsSessionHistoryProps) => (
  <SessionHistoryList
    {...props}
    getId={({id}) => id}
    renderItem={item => <MechanicStatisticsSessionHistoryItem sessionHistoryItem={item} />}
  />
);
