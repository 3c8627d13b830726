import {Fragment, useEffect} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Separator} from '../../components/screen/Separator';
import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import {isolateBidiText} from '../../i18n/isolateBidiText';
import type {RootState} from '../../rdx/rootState';
import {loadSearchReportsAsyncAction} from '../../rdx/searchReport/actions';
import {
  selectIsVehicleSearchReportsLoaded,
  selectVehicleSearchReports,
  selectVehicleSearchReportsError,
} from '../../rdx/searchReport/selectors';
import {Colors, Icon, Image, Spinner, Text} from '../../uikit';
import {formatDateIfValid} from '../../utils/formatDateTime';

const intlIds = $tk.views.VehicleTaskDescriptionScreen;
const reasons: Partial<Record<string, string>> = $tk.global.cantFindReasons;

type PhotoPressHandler = (photo: {url: string; title: string; timestamp: number}) => void;

interface VehicleTaskSearchReportProps {
  /** Number of this attempt to find the vehicle. The first attempt has the lowest number. */
  index: number;
  report: SearchReport;
  onImageClicked: PhotoPressHandler;
}

function VehicleTaskSearchReport({index, report, onImageClicked}: VehicleTaskSearchReportProps) {
  const {formatMessage, locale} = useIntl();
  const {photo_url: url, created, charger_full_name: name, reason, comment} = report;
  const title = formatMessage({id: intlIds.attemptIndex}, {index});
  const timestamp = created * 1000;
  const reasonId = reasons[reason];
  const lines = [
    [$tk.global.charger, name],
    [$tk.global.issue, reasonId && formatMessage({id: reasonId})],
    [$tk.global.note, comment],
  ] as const;
  return (
    <View style={styles.entry}>
      <TouchableArea
        isEnabled={!!url}
        accessibilityLabel={title}
        onPress={() => url && onImageClicked({url, title, timestamp})}
        style={styles.photo}
      >
        {url ? <Image uri={url} resizeMode="cover" style={styles.picture} /> : <Icon name="camera-filled" />}
      </TouchableArea>
      <View style={styles.texts}>
        <Text type="BodyMAccent">{title}</Text>
        <Text type="BodySRegular" color={Colors.content.secondary}>
          {formatDateIfValid(timestamp, 'HH:mm, dd MMM yyyy')}
        </Text>
        {lines.map(([labelId, value]) => (
          <Text key={labelId} type="BodySRegular" color={Colors.content.primary}>
            {`${formatMessage({id: labelId})}: `}
            <Text type="BodySRegular" color={Colors.content.secondary}>
              {isolateBidiText(value ?? '', locale)}
            </Text>
          </Text>
        ))}
      </View>
    </View>
  );
}

interface VehicleTaskSearchReportsProps {
  vehicleUuid: string;
  onSearchReportPhotoClicked: PhotoPressHandler;
}

/** Lists the attempts to find the vehicle, newest first. */
export function VehicleTaskSearchReports({vehicleUuid, onSearchReportPhotoClicked}: VehicleTaskSearchReportsProps) {
  const dispatch = useDispatch();
  const reports = useSelector((state: RootState) => selectVehicleSearchReports(state, vehicleUuid));
  const isLoaded = useSelector((state: RootState) => selectIsVehicleSearchReportsLoaded(state, vehicleUuid));
  const error = useSelector((state: RootState) => selectVehicleSearchReportsError(state, vehicleUuid));
  const newestFirst = [...reports].sort((one, other) => other.created - one.created);
  useEffect(() => {
    dispatch(loadSearchReportsAsyncAction.request({vehicle_uuid: vehicleUuid}));
  }, [dispatch, vehicleUuid]);

  if (!isLoaded) {
    return (
      <View style={styles.loading}>
        <Spinner size={36} />
      </View>
    );
  }
  if (error) {
    return (
      <View style={styles.error}>
        <Icon name="alert" size={16} color={Colors.red500} />
        <Text type="BodyMRegular" color={Colors.red500} intlId={intlIds.attemptHistoryErrorTitle} />
      </View>
    );
  }
  if (newestFirst.length === 0) return <Text type="BodyMRegular" intlId={intlIds.attemptHistoryEmpty} />;
  return (
    <View>
      <Text type="HeadingXS" intlId={intlIds.attemptHistory} />
      {newestFirst.map((report, position) => (
        <Fragment key={report.id}>
          {position > 0 && <Separator noPadding />}
          <VehicleTaskSearchReport
            index={newestFirst.length - position}
            report={report}
            onImageClicked={onSearchReportPhotoClicked}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {alignItems: 'center'},
  error: {flexDirection: 'row', alignItems: 'center', gap: 8},
  entry: {flexDirection: 'row', gap: 12, paddingVertical: 12},
  photo: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.bg.neutralSecondary,
  },
  picture: {width: 56, height: 56},
  texts: {flex: 1},
});
