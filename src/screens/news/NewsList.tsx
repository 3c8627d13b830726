import {useEffect, useState} from 'react';
import {FlatList} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {ScrollOverflow} from '../../components/screen/ScrollOverflow';
import {markLastViewedNewsAction} from '../../rdx/news/actions';
import {countNewerNews, selectLatestNewsId, selectLatestViewedNewsId, selectNews} from '../../rdx/news/selectors';
import {NewsListItem} from './NewsListItem';

/**
 * Shows the news and marks all items as read. Items that were unread keep their label until the worker leaves the
 * screen.
 */
export function NewsList() {
  const dispatch = useDispatch();
  const news = useSelector(selectNews);
  const latestId = useSelector(selectLatestNewsId);
  const latestViewedId = useSelector(selectLatestViewedNewsId);
  const [initialLatestViewedId] = useState(latestViewedId);
  const unreadCount = countNewerNews(news, initialLatestViewedId);
  useEffect(() => {
    if (latestId) dispatch(markLastViewedNewsAction(latestId));
  }, [dispatch, latestId]);
  return (
    <FlatList
      data={news}
      keyExtractor={({id}) => id}
      ListHeaderComponent={ScrollOverflow}
      renderItem={({item, index}) => (
        <NewsListItem
          item={item}
          isUnread={index < unreadCount}
          isFirst={index === 0}
          isLast={index === news.length - 1}
        />
      )}
    />
  );
}
