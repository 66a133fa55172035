import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { ChoiceButtons } from './ChoiceButtons';

/** Each press starts the app again. */
export const LocaleField = observer(() => {
  const { locale, changeLocale } = useStore().appState;
  return (
    <ChoiceButtons
      caption="Language Options"
      choices={LOCALIZATION_CONFIG.supported}
      chosen={locale}
      onChoose={changeLocale}
    />
  );
});
