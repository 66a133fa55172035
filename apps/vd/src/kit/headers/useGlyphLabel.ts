import { type IconName, Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';

const labels: Partial<Record<IconName, string>> = {
  [Icons.BackAndroid]: 'kit.back',
  [Icons.Close]: 'kit.close',
  [Icons.Trash]: 'kit.delete',
  [Icons.DotsMore]: 'kit.more_options',
  [Icons.MultiselectCheckbox]: 'kit.select_several',
};

/** What a screen reader says of a glyph that stands alone in a header. */
export function useGlyphLabel(icon: IconName) {
  const { formatMessage } = useLocalize();
  const id = labels[icon];
  return id && formatMessage({ id });
}
