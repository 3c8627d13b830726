import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {type ReactElement, type ReactNode} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';

import {useStartOfToday} from '../../components/period/useStartOfToday';
import {Colors, Text} from '../../uikit';
import {statisticsStyles} from './statisticsStyles';

const intlIds = $tk.views.StatisticsScreen;
const ids = $tid.components.ChargerStatisticsTaskHistory;

const toDayKey = (day: Date | number) => format(day, 'MM-dd-yyyy');

/** Returns the message ID for "today" or "yesterday". Older days have none, and are shown in the server's format. */
function getDayIntlId(day: string, today: number): string | undefined {
  if (day === toDayKey(today)) return intlIds.today;
  return day === toDayKey(subDays(today, 1)) ? intlIds.yesterday : undefined;
}

function DayLabel({day}: {day: string}) {
  const today = useStartOfToday();
  return (
    <Text type="BodyMAccent" intlId={getDayIntlId(day, today)} testID={ids.date}>
      {day}
    </Text>
  );
}

const DayHeading = ({day, count}: {day?: string; count: number}) => (
  <View style={styles.dayHeading}>
    {day && <DayLabel day={day} />}
    <Text
      type="BodyMRegular"
      color={Colors.content.secondary}
      intlId={intlIds.totalSessionHistoryItems}
      intlValues={{value: count}}
      testID={ids.numberOfItems}
    />
  </View>
);

interface SessionHistoryListProps<Item> {
  /** Items keyed by day, in the format "MM-dd-yyyy". */
  sessionHistory?: Readonly<Record<string, readonly Item[]>>;
  showDate?: boolean;
  getId: (item: Item) => number;
  renderItem: (item: Item, isLastOfDay: boolean) => ReactElement;
  /** Content above the history. It scrolls together with the history. */
  children: ReactNode;
  testID?: string;
}

/** Shows `children`, followed by the history grouped by day. Only rows close to the visible area are rendered. */
export const SessionHistoryList = <Item,>({
  sessionHistory = {},
  showDate = true,
  getId,
  renderItem,
  children,
  testID,
}: SessionHistoryListProps<Item>) => (
  <SectionList
    sections={Object.entries(sessionHistory).map(([day, data]) => ({key: day, data}))}
    keyExtractor={item => String(getId(item))}
    ListHeaderComponent={<View style={styles.heading}>{children}</View>}
    renderSectionHeader={({section: {key: day, data}}) => (
      <DayHeading day={showDate ? day : undefined} count={data.length} />
    )}
    renderItem={({item, index, section: {data}}) => {
      const isLast = index === data.length - 1;
      return (
        <View style={[styles.row, index === 0 && styles.firstRow, isLast && styles.lastRow]}>
          {renderItem(item, isLast)}
        </View>
      );
    }}
    stickySectionHeadersEnabled={false}
    contentContainerStyle={styles.content}
    style={statisticsStyles.page}
    testID={testID}
  />
);

const styles = StyleSheet.create({
  content: {paddingBottom: 24},
  heading: {gap: 12},
  dayHeading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 12,
    marginBottom: 8,
    marginHorizontal: 24,
  },
  row: {marginHorizontal: 24, paddingHorizontal: 12, backgroundColor: Colors.layer.floor1},
  firstRow: {borderTopLeftRadius: 12, borderTopRightRadius: 12},
  lastRow: {borderBottomLeftRadius: 12, borderBottomRightRadius: 12},
});
