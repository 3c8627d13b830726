import type {RepairSessionHistoryItem} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {MechanicStatisticsSessionHistoryItem} from './MechanicStatisticsSessionHistoryItem';
import {SessionDay} from './SessionDay';

interface MechanicStatisticsSessionHistoryProps {
  /** By day, as "MM-dd-yyyy". */
  sessionHistory: Record<string, readonly RepairSessionHistoryItem[]>;
  showDate?: boolean;
}

export const MechanicStatisticsSessionHistory = ({
  sessionHistory,
  showDate = true,
}: MechanicStatisticsSessionHistoryProps) =>
  Object.entries(sessionHistory).map(([day, items]) => (
    <SessionDay key={day} day={showDate ? day : undefined} count={items.length}>
      {items.map(item => (
        <MechanicStatisticsSessionHistoryItem key={item.id} sessionHistoryItem={item} />
      ))}
    </SessionDay>
  ));
