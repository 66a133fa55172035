import { initializeI18n, useFeatureTexts } from '@core/i18n';
import { render, screen } from '@testing-library/react-native';
import { KelpioTranslation } from '../KelpioTranslation';
import { TrendingProjectCard } from './TrendingProjectCard';

const project = {
  korvelCityId: 'residential-1',
  project: 'SERI KIARA',
  medianPrice: 650_000,
  medianPsf: 4.256,
};

function Card({ medianPriceChange }: { medianPriceChange?: number }) {
  useFeatureTexts(KelpioTranslation);
  return (
    <TrendingProjectCard
      project={{ ...project, medianPriceChange }}
      isYearRange={false}
      onPress={() => {}}
    />
  );
}

test.each([
  [-0.025, '2.5%'],
  [0, '0%'],
  [undefined, undefined],
])('a median price that has changed by %s says so by "%s"', async (change, text) => {
  await initializeI18n('en-MY');
  render(<Card medianPriceChange={change} />);

  expect(screen.getByText('RM 650,000')).toBeVisible();
  expect(screen.getByText('RM 4.26')).toBeVisible();
  expect(screen.queryByText(/%$/)?.props.children).toBe(text);
});
