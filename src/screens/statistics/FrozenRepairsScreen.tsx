import {format} from 'date-fns/format';
import {useSelector} from 'react-redux';

import {getMechanicStatisticsFrozenRepairsAction} from '../../rdx/statistics/mechanic/actions';
import {
  selectFrozenRepairs,
  selectFrozenRepairsError,
  selectFrozenRepairsIsLoading,
  selectFrozenRepairsMechanic,
} from '../../rdx/statistics/mechanic/selectors';
import {HeadingBackground} from './HeadingBackground';
import {MechanicRow} from './MechanicRow';
import {MechanicStatisticsSessionHistory} from './MechanicStatisticsSessionHistory';
import {StatisticsDetailsLayout} from './StatisticsDetailsLayout';
import {StatitisticsDetailsHeader} from './StatitisticsDetailsHeader';
import {useRepairListLoader} from './useRepairListLoader';

/** Lists repairs that have been paused and not yet resumed. */
export function FrozenRepairsScreen() {
  const {load, ...period} = useRepairListLoader(getMechanicStatisticsFrozenRepairsAction.request);
  const mechanic = useSelector(selectFrozenRepairsMechanic);
  const repairs = useSelector(selectFrozenRepairs);
  const isLoading = useSelector(selectFrozenRepairsIsLoading);
  const error = useSelector(selectFrozenRepairsError);
  return (
    <StatisticsDetailsLayout
      headingIntlId={$tk.views.FrozenRepairsScreen.title}
      load={load}
      isLoading={isLoading}
      error={error}
    >
      <MechanicStatisticsSessionHistory sessionHistory={{[format(Date.now(), 'MM-dd-yyyy')]: repairs}} showDate={false}>
        <HeadingBackground>
          <StatitisticsDetailsHeader {...period} />
          {mechanic && <MechanicRow mechanic={mechanic} />}
        </HeadingBackground>
      </MechanicStatisticsSessionHistory>
    </StatisticsDetailsLayout>
  );
}
