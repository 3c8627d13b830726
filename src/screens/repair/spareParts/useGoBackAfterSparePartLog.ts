import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

/**
 * Goes back once the submitted spare part counts have been saved. Returns a function to call before this screen sends
 * any counts. Pass true if the worker submits them. Ignores earlier requests from the repair card that are still in
 * flight.
 */
export function useGoBackAfterSparePartLog(isLogged: boolean) {
  const navigation = useNavigation();
  const isSubmitted = useRef(false);
  useEffect(() => {
    if (!isLogged || !isSubmitted.current) return;
    isSubmitted.current = false;
    if (navigation.isFocused()) navigation.goBack();
  }, [isLogged, navigation]);
  return (value: boolean) => {
    isSubmitted.current = value;
  };
}
