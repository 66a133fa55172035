import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import type { SearchedEnquirer } from '@orl/domain/lead/Lead';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { memo } from 'react';
import { Highlighted, HighlightedPhoneNumber, HighlightedText } from './HighlightedText';
import { createRegexEmail, createRegexPattern, phrasePattern, withoutBlanks } from './patterns';
import { suggestionStyles as styles } from './suggestionStyles';

interface Props {
  item?: SearchedEnquirer;
  /** What the agent searches for. */
  value?: string;
  onPress: () => void;
  testIdPrefix: string;
}

const compactPattern = (value: string) => createRegexPattern(withoutBlanks(value));

/** What names an enquirer here, the first that there is, and how the search finds it. */
const titles = [
  ['email', createRegexEmail],
  ['mobile', compactPattern],
  ['name', phrasePattern],
  ['whatsappUsername', compactPattern],
] as const;

export const EnquirerItem = memo(({ item, value = '', onPress, testIdPrefix }: Props) => {
  const { injectTestId } = useTestUtils();
  if (!item) return null;
  const { mobile, whatsappUsername, name } = item;
  const [field, patternOf] = titles.find(([known]) => item[known]) ?? [];
  const phone = mobile || whatsappUsername;
  return (
    <Touchable
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.item}
      {...injectTestId(`${testIdPrefix}-button`)}
    >
      <Text numberOfLines={1} style={styles.title} {...injectTestId(`${testIdPrefix}-title-label`)}>
        {field && patternOf ? (
          <HighlightedText text={item[field] ?? ''} pattern={patternOf(value)} />
        ) : (
          'Name not available'
        )}
      </Text>
      <Text
        numberOfLines={1}
        style={styles.description}
        {...injectTestId(`${testIdPrefix}-description-label`)}
      >
        {phone ? <HighlightedPhoneNumber value={value} phone={phone} /> : 'N/A'}
        <Text style={styles.dot}> • </Text>
        {name ? <Highlighted value={value} text={name} style={styles.description} /> : 'N/A'}
      </Text>
    </Touchable>
  );
});
