import { SheetProvider } from '@core/sheets';
import { Button } from '@tessel/button';
import { useQuestion } from './useQuestion';

const label = 'Ask a question';

function Ask() {
  const ask = useQuestion();
  const booking = {
    title: 'Book Zippon?',
    text: 'Zippon costs 12 credits for 7 days.',
    detail: 'You have 112 credits.',
    answer: 'Confirm',
  };
  return (
    <Button type="secondary" onPress={() => ask(booking)}>
      <Button.Text>{label}</Button.Text>
    </Button>
  );
}

export const Questions = () => (
  <SheetProvider>
    <Ask />
  </SheetProvider>
);
