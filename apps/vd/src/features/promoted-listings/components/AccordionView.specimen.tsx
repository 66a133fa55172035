import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { AccordionView } from './AccordionView';

const questions = [
  ['What is a promoted listing?', 'It stands above others in the search results.'],
  ['How much does it cost?', 'You say how many credits it may use a day. It never uses more.'],
  ['Can I stop a campaign before its last day, and what becomes of the credits left?', 'Yes.'],
] as const;

export const OneAtATime = () => {
  const [open, setOpen] = useState<string | undefined>(questions[1][0]);
  return questions.map(([question, answer]) => (
    <AccordionView
      key={question}
      title={question}
      isExpanded={question === open}
      onPress={() => setOpen(question === open ? undefined : question)}
    >
      <Text type="bodyRegular2">{answer}</Text>
    </AccordionView>
  ));
};
