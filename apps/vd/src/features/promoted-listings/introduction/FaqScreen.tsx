import { useScreenEnd } from '@core/navigation';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AccordionView } from '../components/AccordionView';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';

const questions = [1, 2, 3, 4, 5];

/** What agents ask about promoted listings. One answer is open at a time. */
export const FaqScreen = observer(() => {
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  const [open, setOpen] = useState<number>();
  const text = (question: number, part: 'question' | 'answer') =>
    formatMessage({
      id: `promote_listing.faq.general.${question}.${part}${isPaidByAdCredits ? '.ac' : ''}`,
    });

  return (
    <ScrollView
      {...injectViewId('question-list')}
      style={styles.screen}
      contentContainerStyle={useScreenEnd(styles.content)}
    >
      {questions.map((question) => (
        <AccordionView
          key={question}
          id="accordion_view"
          title={text(question, 'question')}
          isExpanded={open === question}
          onPress={() => setOpen(open === question ? undefined : question)}
        >
          <Text type={Text.types.Caption}>{text(question, 'answer')}</Text>
        </AccordionView>
      ))}
    </ScrollView>
  );
});
FaqScreen.displayName = 'FaqScreen';

const useStyles = themedStyles(({ screen, content }) => ({ screen, content }));
