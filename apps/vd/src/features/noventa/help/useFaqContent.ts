import { useLocalize } from '@vd/shell/locale';

interface FaqEntry {
  question: string;
  answer: string;
  /** Points below the answer. */
  list?: string[];
}

/** The questions in their order, with the points of their answers. */
const entries = [
  { id: 'noventa.faq.what' },
  { id: 'noventa.faq.buy', list: ['noventa.faq.buy.packages', 'noventa.faq.buy.modules'] },
  { id: 'noventa.faq.start' },
  { id: 'noventa.faq.where' },
];

export function useFaqContent(): FaqEntry[] {
  const { formatMessage } = useLocalize();
  return entries.map(({ id, list }) => ({
    question: formatMessage({ id }),
    answer: formatMessage({ id: `${id}.answer` }),
    list: list?.map((point) => formatMessage({ id: point })),
  }));
}
