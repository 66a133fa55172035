import { texts } from '@vd/app/texts/en';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';

/** For the locale of a test that reads what an agent reads. */
export const english = { locale: 'en', formatMessage: createFormatMessage(texts) } as const;
