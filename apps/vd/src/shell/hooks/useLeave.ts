import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Leaves the screen once its work is done, unless the agent has left it meanwhile. */
export function useLeave() {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);
}
