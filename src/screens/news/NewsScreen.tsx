import {useNavigation} from '@react-navigation/native';

import {AppScreen} from '../../components/screen/AppScreen';
import {NewsList} from './NewsList';

export const NewsScreen = () => (
  <AppScreen navigation={useNavigation()} headingIntlId={$tk.views.NewsScreen.title}>
    <NewsList />
  </AppScreen>
);
