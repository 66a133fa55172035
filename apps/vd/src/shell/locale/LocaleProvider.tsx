import { LabelsProvider } from '@tessel/labels';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, use, useMemo } from 'react';
import { controlLabels } from './controlLabels';
import { createFormatMessage } from './createFormatMessage';
import { localeContext } from './localeContext';
import { getPreferences } from './preferences';
import { writeDatesIn } from './writeDatesIn';

/** Gives everything in it the texts of the agent's language, once they have been loaded. */
export const LocaleProvider = observer(({ children }: PropsWithChildren) => {
  const chosen = getPreferences().locale;
  const locale = LOCALIZATION_CONFIG[chosen] ? chosen : LOCALIZATION_CONFIG.default;
  const loaded = LOCALIZATION_CONFIG[locale]?.() ?? {};
  const texts = loaded instanceof Promise ? use(loaded) : loaded;

  const localization = useMemo(() => {
    writeDatesIn(locale); // before anything below draws a date
    return { locale, formatMessage: createFormatMessage(texts) };
  }, [locale, texts]);
  const labels = useMemo(() => controlLabels(localization.formatMessage), [localization]);

  return (
    <localeContext.Provider value={localization}>
      <LabelsProvider value={labels}>{children}</LabelsProvider>
    </localeContext.Provider>
  );
});
