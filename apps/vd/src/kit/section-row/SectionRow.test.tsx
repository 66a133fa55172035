import { render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/shell/locale';
import { DefaultTheme } from '@vd/shell/theme';
import { SectionRow } from '.';

test('shows as bold what the description marks', () => {
  const formatMessage = () => 'Costs <b>3</b> or <B>5</B> credits';
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage }}>
      <SectionRow title="Boost" descriptionMessageId="costs" />
    </localeContext.Provider>,
  );

  expect(screen.getByText('Costs 3 or 5 credits')).toBeVisible();
  expect(screen.getByText('3 or 5')).toHaveStyle(DefaultTheme.sectionRow.boldText);
});
