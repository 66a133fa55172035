import { type Labels, LabelsProvider } from '@tessel/labels';
import { host } from '@vd/base/host';
import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, use, useMemo } from 'react';
import { createFormatMessage } from './createFormatMessage';
import { localeContext } from './localeContext';
import { writeDatesIn } from './writeDatesIn';

/** Gives everything in it the texts of the agent's language, once they have been loaded. */
export const LocaleProvider = observer(({ children }: PropsWithChildren) => {
  const chosen = host.preferences.locale;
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

/** What the design system's controls say in the agent's language. */
function controlLabels(formatMessage: FormatMessage): Labels {
  const text = (id: string) => formatMessage({ id });
  return {
    back: text('kit.back'),
    cancel: text('common.cancel'),
    changesLost: text('kit.changes_lost'),
    clear: text('kit.clear'),
    close: text('kit.close'),
    details: text('kit.details'),
    dismiss: text('kit.dismiss'),
    leave: text('kit.leave'),
    leaveQuestion: text('kit.leave_question'),
    loading: text('kit.loading'),
    nextMonth: text('kit.next_month'),
    nextPage: text('kit.next_page'),
    page: text('kit.page'),
    previousMonth: text('kit.previous_month'),
    previousPage: text('kit.previous_page'),
    remove: text('kit.remove'),
    tryAgain: text('kit.try_again'),
    year: text('kit.year'),
  };
}
