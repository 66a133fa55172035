import './pluralRules';
import { createInstance, type i18n } from 'i18next';
import { run } from './initializeI18n';
import { type SupportedLanguage, SupportedLanguages } from './SupportedLanguages';

type Values = Record<string, unknown> & { ns?: string };

/** A language that the app does not have shows the texts of Singapore. */
function create(language: string) {
  const instance = createInstance();
  // With all its texts at hand it is ready at once.
  instance.init({
    resources: Object.fromEntries(
      Object.entries(common).map(([name, texts]) => [name, { common: texts }]),
    ),
    lng: language,
    fallbackLng: 'en-SG',
    supportedLngs: SupportedLanguages,
    load: 'currentOnly',
    ns: 'common',
    defaultNS: 'common',
    interpolation: { escapeValue: false },
  });
  return instance;
}

const instances = new WeakMap<NonNullable<typeof run.current>, i18n>();

/** The texts of this run, with those that features have brought meanwhile. */
export function getI18nInstance() {
  const { current } = run;
  if (!current) return;
  const instance = instances.get(current) ?? create(current.language);
  instances.set(current, instance);
  for (const [namespace, resources] of current.newTexts.splice(0)) {
    for (const [language, texts] of Object.entries(resources)) {
      if (!instance.hasResourceBundle(language, namespace)) {
        instance.addResourceBundle(language, namespace, texts, true, true);
      }
    }
    instance.loadNamespaces(namespace);
  }
  return instance;
}

/** The text of a key, in the language of this run. */
export const t = (key: string, values?: Values): string => getI18nInstance()?.t(key, values) ?? '';

const english = { ok: 'OK', all: 'All', undo: 'Undo', rent: 'Rent', buy: 'Buy' };

/** The texts that belong to no feature. The first language stands in for texts that another lacks. */
const common: Record<SupportedLanguage, Record<string, string>> = {
  'en-SG': { ...english, currency_sign: 'S$' },
  'en-MY': { ...english, currency_sign: 'RM' },
  'en-TH': { ...english, currency_sign: '฿' },
  'th-TH': {
    ok: 'ตกลง',
    all: 'ทั้งหมด',
    undo: 'ยกเลิก',
    rent: 'เช่า',
    buy: 'ซื้อ',
    currency_sign: '฿',
  },
};
