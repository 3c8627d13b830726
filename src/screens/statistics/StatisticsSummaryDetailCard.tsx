import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {RoundIcon} from '../../components/RoundIcon';
import {Colors, Icon, Text} from '../../uikit';
import {FixedIssuesIcon, MissingPartsIcon, UsedPartsIcon} from './summaryIcons';

const icons = {
  fixedIssues: <FixedIssuesIcon />,
  usedParts: <UsedPartsIcon />,
  missingParts: <MissingPartsIcon />,
};

export interface StatisticsSummaryDetailCardProps {
  titleIntlId: string;
  count: number;
  iconName: keyof typeof icons;
  onPress?: () => void;
}

/** Shows one number from the repair summary. Pressing the card opens a list with the details. */
export function StatisticsSummaryDetailCard({titleIntlId, count, iconName, onPress}: StatisticsSummaryDetailCardProps) {
  const content = (
    <>
      <View style={styles.header}>
        <RoundIcon size={28} iconBackgroundColor={Colors.neutral600} icon={icons[iconName]} />
        {onPress && <Icon name="chevron-right" size={16} color={Colors.content.actionPrimary} />}
      </View>
      <Text type="BodyMAccent" intlId={titleIntlId} />
      <Text type="HeadingS" accessibilityRole="text">
        {count}
      </Text>
    </>
  );
  return onPress ? (
    <TouchableArea onPress={onPress} style={styles.card}>
      {content}
    </TouchableArea>
  ) : (
    <View style={styles.card}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: {flex: 1, gap: 4, margin: 6, padding: 12, borderRadius: 8, backgroundColor: Colors.layer.floor3},
  header: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 4},
});
