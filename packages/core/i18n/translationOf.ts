import { injects } from '@core/injection';
import { type Texts, TranslationRegistry } from './TranslationRegistry';

/** The texts of a feature, as a class for the container. Only Thailand may have some of its own in English. */
export function translationOf(
  name: string,
  english: Texts,
  thai = english,
  englishForThailand: Texts = {},
) {
  class FeatureTranslation extends TranslationRegistry {
    static readonly namespace = name;

    namespace() {
      return name;
    }

    resource() {
      return {
        'en-SG': english,
        'en-MY': english,
        'en-TH': { ...english, ...englishForThailand },
        'th-TH': thai,
      };
    }
  }
  injects(FeatureTranslation);
  return FeatureTranslation;
}
