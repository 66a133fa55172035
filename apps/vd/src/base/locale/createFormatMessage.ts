import type { Texts } from '@vd/base/texts/Texts';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

/** Looks texts up in a table. Each value fills the first place that is kept for it. */
export const createFormatMessage =
  (texts: Texts): FormatMessage =>
  ({ id, defaultMessage = id }, values = {}) =>
    Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`{${name}}`, () => String(value)),
      texts[id] || defaultMessage,
    );
