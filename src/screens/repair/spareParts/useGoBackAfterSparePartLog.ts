import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

/**
 * Returns a function to call when this screen submits its spare part counts. Goes back once they have been saved.
 * Ignores earlier requests from the repair card that are still in flight.
 */
export function useGoBackAfterSparePartLog(isLogged: boolean) {
  const navigation = useNavigation();
  const isSubmitted = useRef(false);
  useEffect(() => {
    if (!isLogged || !isSubmitted.current) return;
    isSubmitted.current = false;
    if (navigation.isFocused()) navigation.goBack();
  }, [isLogged, navigation]);
  return () => {
    isSubmitted.current = true;
  };
}
