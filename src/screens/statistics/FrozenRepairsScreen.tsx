import {format} from 'date-fns/format';
import {useDispatch, useSelector} from 'react-redux';

import {
  dismissMechanicStatisticsFrozenRepairsErrorAction,
  getMechanicStatisticsFrozenRepairsAction,
} from '../../rdx/statistics/mechanic/actions';
import {
  selectFrozenRepairs,
  selectFrozenRepairsError,
  selectFrozenRepairsIsLoading,
  selectFrozenRepairsMechanic,
} from '../../rdx/statistics/mechanic/selectors';
import {HeadingBlock} from './HeadingBlock';
import {MechanicRow} from './MechanicRow';
import {MechanicStatisticsSessionHistory} from './MechanicStatisticsSessionHistory';
import {StatisticsDetailsFrame} from './StatisticsDetailsFrame';
import {StatitisticsDetailsHeader} from './StatitisticsDetailsHeader';
import {useRepairListRequest} from './useRepairListRequest';

/** Lists repairs that have been paused and not yet resumed. */
export function FrozenRepairsScreen() {
  const dispatch = useDispatch();
  const {load, ...period} = useRepairListRequest(getMechanicStatisticsFrozenRepairsAction.request);
  const mechanic = useSelector(selectFrozenRepairsMechanic);
  const repairs = useSelector(selectFrozenRepairs);
  return (
    <StatisticsDetailsFrame
      headingIntlId={$tk.views.FrozenRepairsScreen.title}
      load={load}
      isLoading={useSelector(selectFrozenRepairsIsLoading)}
      error={useSelector(selectFrozenRepairsError)}
      onErrorDismiss={() => dispatch(dismissMechanicStatisticsFrozenRepairsErrorAction())}
    >
      <MechanicStatisticsSessionHistory sessionHistory={{[format(Date.now(), 'MM-dd-yyyy')]: repairs}} showDate={false}>
        <HeadingBlock>
          <StatitisticsDetailsHeader {...period} />
          {mechanic && <MechanicRow mechanic={mechanic} />}
        </HeadingBlock>
      </MechanicStatisticsSessionHistory>
    </StatisticsDetailsFrame>
  );
}
