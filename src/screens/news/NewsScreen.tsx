import {useNavigation} from '@react-navigation/native';

import {AppScreen} from '../../components/screen/AppScreen';
import {NewsList} from './NewsList';

export function NewsScreen() {
  const navigation = useNavigation();
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.NewsScreen.title}>
      <NewsList />
    </AppScreen>
  );
}
