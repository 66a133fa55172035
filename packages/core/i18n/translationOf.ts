import { injects } from '@core/injection';
import { type Texts, TranslationRegistry } from './TranslationRegistry';

/** The texts of a feature, as a class for the container. English is the same in every market. */
export function translationOf(name: string, english: Texts, thai = english) {
  class FeatureTranslation extends TranslationRegistry {
    static readonly namespace = name;

    namespace() {
      return name;
    }

    resource() {
      return { 'en-SG': english, 'en-MY': english, 'en-TH': english, 'th-TH': thai };
    }
  }
  injects(FeatureTranslation);
  return FeatureTranslation;
}
