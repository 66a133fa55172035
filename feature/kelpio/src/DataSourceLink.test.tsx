import { initializeI18n, useFeatureTexts } from '@core/i18n';
import { links } from '@platform/links';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DataSourceLink } from './DataSourceLink';
import { KelpioTranslation } from './KelpioTranslation';
import { en } from './texts/en';

const WithTexts = () => {
  useFeatureTexts(KelpioTranslation);
  return <DataSourceLink />;
};

test('the explanation of the records leads on to the help page, and is gone after that', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  await initializeI18n('en-MY');
  render(<WithTexts />);
  const link = () => screen.queryByText(en['dataSource.text.link']);
  expect(link()).toBeNull();

  fireEvent.press(screen.getByText(en['dataSource.title']));
  fireEvent.press(screen.getByText(en['dataSource.text.link']));
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/all-about-kelpio/'));
  expect(link()).toBeNull();
});
