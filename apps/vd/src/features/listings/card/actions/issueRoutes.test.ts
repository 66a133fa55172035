import { issueListingEditRoute } from './issueRoutes';

test.each([
  ['missing_postal_code_field', true, 'EditListingLocation'],
  ['missing_postal_code_field', false, 'EditListingMedia'],
  ['missing_required_fields', true, 'EditListingDetails'],
  ['photo_suspended', true, 'EditListingMedia'],
  ['low_quality_score', true, 'EditListingSummary'],
] as const)('the issue %s, with a cover photo: %s, is mended in %s', (code, hasCover, route) => {
  const media = hasCover ? { cover: {} } : {};

  expect(issueListingEditRoute({ id: 7, media }, [{ code }])).toBe(route);
});
