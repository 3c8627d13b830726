import {useNavigation} from '@react-navigation/native';
import {memo} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {HTMLContent} from '../../components/media/HTMLContent';
import {isVideoContent} from '../../components/media/isVideoContent';
import {MediaCarousel} from '../../components/media/MediaCarousel';
import {Label} from '../../components/screen/Label';
import {Section} from '../../components/screen/Section';
import type {NewsItem} from '../../rdx/news/selectors';
import {Colors, Text, useIntlMessage} from '../../uikit';
import {NewsVideo} from './NewsVideo';

interface NewsListItemProps {
  item: NewsItem;
  isUnread: boolean;
  isFirst: boolean;
  isLast: boolean;
}

export const NewsListItem = memo(function NewsListItem({item, isUnread, isFirst, isLast}: NewsListItemProps) {
  const {title, content, date, media} = item;
  const navigation = useNavigation();
  const intl = useIntl();
  const {width} = useWindowDimensions();
  const newLabel = useIntlMessage($tk.views.NewsScreen.newLabel);
  const openMedia = (initialIndex?: number) => {
    if (initialIndex === undefined) return;
    navigation.navigate('MediaViewerScreen', {mediaList: media.map(mediaUri => ({mediaUri})), initialIndex});
  };
  return (
    <Section isFirst={isFirst} isLast={isLast} style={styles.card}>
      {media.length > 0 && (
        <MediaCarousel
          media={media.map(mediaUri => ({
            mediaUri,
            customComponent: isVideoContent(mediaUri) ? NewsVideo : undefined,
          }))}
          width={width}
          height={width}
          backgroundColor={null}
          indicatorsColor={Colors.content.primary}
          onItemPress={openMedia}
        />
      )}
      <View style={styles.texts}>
        {date && (
          <Text type="BodySRegular" color={Colors.content.secondary}>
            {intl.formatDate(date, {day: 'numeric', month: 'long', year: 'numeric'})}
          </Text>
        )}
        <View style={styles.heading}>
          <Text type="HeadingXS" style={styles.title}>
            {title}
          </Text>
          {isUnread && <Label value={newLabel ?? ''} backgroundColor={Colors.bg.dangerPrimary} />}
        </View>
        <HTMLContent content={content} />
      </View>
    </Section>
  );
});

const styles = StyleSheet.create({
  card: {paddingHorizontal: 0, paddingVertical: 0},
  texts: {paddingHorizontal: 24, paddingVertical: 16, gap: 8},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flexShrink: 1},
});
