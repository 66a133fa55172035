import { useState } from 'react';
import { registerNamespace } from './initializeI18n';
import type { TranslationRegistry } from './TranslationRegistry';

/** Brings the texts of a feature when it is first opened, so that the app starts without them. */
export function useFeatureTexts(...features: (new () => TranslationRegistry)[]) {
  useState(() => {
    for (const Feature of features) {
      const texts = new Feature();
      registerNamespace(texts.namespace(), texts.resource());
    }
  });
}
