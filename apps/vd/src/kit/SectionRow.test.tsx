import { render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { SectionRow } from '@vd/kit/SectionRow';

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
