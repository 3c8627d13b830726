import {useState} from 'react';

import {PeriodChooser} from '../../../components/period/PeriodChooser';
import {Text} from '../../../uikit';
import type {PeriodInterval} from '../../../utils/PeriodInterval';
import {GallerySample} from '../GallerySample';

const HOUR_MS = 3_600_000;

export function PeriodSection() {
  const [interval, setInterval] = useState<PeriodInterval>(() => [Date.now() - 24 * HOUR_MS, Date.now()]);
  const [start, end] = interval;
  return (
    <>
      <GallerySample title="Up to now">
        <PeriodChooser interval={interval} onChangeInterval={setInterval} />
        <Text type="BodySRegular" testID="gallery.period.interval">
          {`${new Date(start).toISOString()} ${new Date(end).toISOString()}`}
        </Text>
      </GallerySample>
      <GallerySample title="Without an end, with an error">
        <PeriodChooser
          isEndless
          interval={interval}
          onChangeInterval={setInterval}
          startIntervalErrorIntl={$tk.errors.errorTitle}
        />
      </GallerySample>
    </>
  );
}
