import type { TextLoader, Texts } from '@vd/base/texts/Texts';

const once = (load: () => Promise<Texts>): TextLoader => {
  let texts: Texts | undefined;
  let loading: Promise<Texts> | undefined;

  const start = async () => {
    try {
      texts = await load();
      return texts;
    } finally {
      loading = undefined; // so that a load that failed can be tried again
    }
  };
  return () => {
    if (texts) return texts;
    loading ??= start();
    return loading;
  };
};

/** English, with what a market calls by other names. */
const english = (differences: () => Promise<{ texts: Texts }>) =>
  once(async () => {
    const [base, market] = await Promise.all([import('./en'), differences()]);
    return { ...base.texts, ...market.texts };
  });

export const englishForSingapore = once(async () => (await import('./en')).texts);
export const englishForMalaysia = english(() => import('./englishForMalaysia'));
export const englishForThailand = english(() => import('./englishForThailand'));
export const thai = once(async () => (await import('./th')).texts);
