import { buildSettings } from '@platform/settings';
import { isOwnSite } from './isOwnSite';

test.each([
  ['https://www.portal.example/agent?x=1', true],
  ['https://www.staging.portal.example', true],
  ['https://help.portal.example', true],
  ['https://www.portal.example.evil.example', false],
  ['https://www.portal.example@evil.example', false],
  ['https://wwwxportal.example', false],
  ['https://notours.example', false],
  ['http://help.portal.example', false],
  ['javascript:alert(1)', false],
  ['about:blank', false],
  ['', false],
])('%j is a page of ours: %j', (address, isOurs) => {
  const ENDPOINTS = { ...buildSettings.ENDPOINTS, WEB_HOST: 'https://www.<ENV>portal.example' };
  jest.replaceProperty(buildSettings, 'ENDPOINTS', ENDPOINTS);
  jest.replaceProperty(buildSettings, 'OWN_DOMAINS', 'help.portal.example,ours.example');

  expect(isOwnSite(address)).toBe(isOurs);
});
