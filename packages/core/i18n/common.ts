import type { SupportedLanguage } from './SupportedLanguages';

const english = { ok: 'OK', all: 'All', undo: 'Undo', rent: 'Rent', buy: 'Buy' };

/** The texts that belong to no feature. The first language stands in for texts that another lacks. */
export const common: Record<SupportedLanguage, Record<string, string>> = {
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
