import { englishForSingapore } from '@vd/app/texts/loaders';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

let format: FormatMessage;
beforeAll(async () => {
  format = createFormatMessage(await englishForSingapore());
});

const formatMessage: FormatMessage = (...message) => format(...message);

/** For the locale of a test that reads what an agent reads. */
export const english = { locale: 'en', formatMessage } as const;
