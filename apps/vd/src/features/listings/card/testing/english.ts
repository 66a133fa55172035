import { createFormatMessage } from '@vd/shell/locale/createFormatMessage';
import { texts } from '@vd/shell/texts/en';

/** For the locale of a test that reads what an agent reads. */
export const english = { locale: 'en', formatMessage: createFormatMessage(texts) } as const;
