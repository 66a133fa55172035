import { act, renderHook } from '@testing-library/react-native';
import { UTMProvider, useUtmCampaign } from './UTMProvider';

const startCampaigns = () => renderHook(useUtmCampaign, { wrapper: UTMProvider }).result;

test.each([
  ['utm_source=mail&utm_medium=push&utm_campaign=spring%20sale', 'spring sale', true],
  ['utm_source=mail&utm_medium=push&utm_campaign=50%', '50%', true],
  ['utm_source=mail&utm_medium=push', '', false],
  ['utm_source=mail&utm_medium=%20&utm_campaign=spring', 'spring', false],
  ['source=mail&medium=push&campaign=spring', '', false],
  ['a=1?utm_source=mail&utm_medium=push&utm_campaign=spring', '', false],
])('the link with %s brings the campaign %j, valid: %s', (query, name, isValid) => {
  const result = startCampaigns();

  act(() => result.current.handleLink(`https://vandelo.example/leads?${query}`));

  expect(result.current.campaign?.name).toBe(name);
  expect(result.current.isCampaignValid(result.current.campaign)).toBe(isValid);
});

test('every link replaces the campaign, nothing keeps it', () => {
  const result = startCampaigns();
  const campaign = { source: 'a', medium: 'b', name: 'c', content: '', id: '' };

  expect(result.current.isCampaignValid(result.current.campaign)).toBe(false);
  act(() => result.current.updateCampaign(campaign));
  act(() => result.current.updateCampaign(undefined));
  expect(result.current.campaign).toBe(campaign);
  act(() => result.current.handleLink('https://vandelo.example/leads'));
  expect(result.current.isCampaignValid(result.current.campaign)).toBe(false);
});
