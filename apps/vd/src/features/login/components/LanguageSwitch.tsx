import { languageNames } from '@vd/base/constants/languageNames';
import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';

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
        <Text type="pressableTitle">{languageNames[locale]}</Text>
      </Touchable>
    ));
});
