import './pluralRules';
import { createInstance, type i18n } from 'i18next';
import { type SupportedLanguage, SupportedLanguages } from './SupportedLanguages';
import type { Translations } from './TranslationRegistry';

type Values = Record<string, unknown> & { ns?: string };

let current: i18n | undefined;

/** A language that the app does not have shows the texts of Singapore. */
export async function initializeI18n(language: string) {
  const instance = createInstance();
  await instance.init({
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
  current = instance;
}

export const getI18nInstance = () => current;

/** The text of a key, in the language of this run. */
export const t = (key: string, values?: Values): string => current?.t(key, values) ?? '';

/** Adds the texts of a feature. A language that has texts in the namespace keeps them. */
export async function registerNamespace(namespace: string, resources: Translations) {
  if (!current) return;
  for (const [language, texts] of Object.entries(resources)) {
    if (!current.hasResourceBundle(language, namespace)) {
      current.addResourceBundle(language, namespace, texts, true, true);
    }
  }
  await current.loadNamespaces(namespace);
}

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
