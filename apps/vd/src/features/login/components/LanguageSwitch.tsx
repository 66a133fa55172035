import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';

/** What each language calls itself. */
const names = { en: 'English', th: 'ไทย' };

/** Offers the other languages of the market to an agent who does not read this one. */
export const LanguageSwitch = observer(() => {
  const { appState } = useStore();
  const { link, languages } = useTheme().login;
  return LOCALIZATION_CONFIG.supported
    .filter((locale) => locale !== appState.locale)
    .map((locale) => (
      <Touchable
        key={locale}
        style={[link, languages]}
        onPress={() => appState.changeLocale(locale)}
      >
        <Text type="pressableTitle">{names[locale]}</Text>
      </Touchable>
    ));
});
