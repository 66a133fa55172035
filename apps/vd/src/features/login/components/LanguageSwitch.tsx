import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import { languageNames } from '@vd/shell/constants/languageNames';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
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
