import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { HeaderRightButton } from '@vd/kit/headers/HeaderRightButton';
import { useLayoutEffect, useRef } from 'react';

/** Puts the button that saves into the header. */
export function useSaveButton(id: string, isEnabled: boolean, save: () => void, title = '') {
  const navigation = useNavigation<{ setOptions(options: NativeStackNavigationOptions): void }>();
  const { formatMessage } = useLocalize();
  const label = title || formatMessage({ id: 'common.save' });
  const latestSave = useRef(save);
  useLayoutEffect(() => {
    latestSave.current = save;
  });
  // Not for each letter: new options draw the whole header anew.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          id={id}
          withThrottle
          disabled={!isEnabled}
          title={label}
          onPress={() => latestSave.current()}
        />
      ),
    });
  }, [navigation, id, isEnabled, label]);
}
