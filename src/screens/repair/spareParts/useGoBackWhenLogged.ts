import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

/** Leaves the screen once its own log has succeeded; one from the card beneath may still be on its way. */
export function useGoBackWhenLogged(isLogged: boolean) {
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
