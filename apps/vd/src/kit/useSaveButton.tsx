import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { HeaderRightButton } from '@vd/kit/headers/HeaderRightButton';
import { useLayoutEffect } from 'react';

/** Puts the button that saves into the header. */
export function useSaveButton(id: string, isEnabled: boolean, save: () => void, title = '') {
  const navigation = useNavigation<{ setOptions(options: NativeStackNavigationOptions): void }>();
  const { formatMessage } = useLocalize();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          id={id}
          withThrottle
          disabled={!isEnabled}
          title={title || formatMessage({ id: 'common.save' })}
          onPress={save}
        />
      ),
    });
  });
}
