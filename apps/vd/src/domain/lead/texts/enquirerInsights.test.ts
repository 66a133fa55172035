import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import {
  type EnquirerInsights,
  getBedsBathInsight,
  getLookingForInsight,
  getNoOfRecentlyContactedInsight,
} from './enquirerInsights';

/** Shows the key, and the values behind it. */
const formatMessage = ({ id }: { id: string }, values = {}) =>
  [id, ...Object.values(values)].join(' ');

test.each([
  ['3 Beds - 2 Baths', 'lead.details.no.bedrooms.bathrooms.desc 3 2'],
  ['12 Beds - 10 Baths', 'lead.details.no.bedrooms.bathrooms.desc 12 10'],
  ['Studio', 'lead.details.no.bedrooms.bathrooms.desc S 0'],
  [undefined, 'Not Available'],
])('the rooms %j read %j', (prefConfig1, description) => {
  expect(getBedsBathInsight({ prefConfig1 }, formatMessage).description).toBe(description);
});

test('insights of an enquirer', () => {
  const contacted = (recentAgentContacts?: number) =>
    getNoOfRecentlyContactedInsight(
      { recentAgentContacts },
      formatMessage,
      localeSingularOrMultiple,
    ).description;

  const lookingFor = (insights: EnquirerInsights) =>
    getLookingForInsight(insights, formatMessage).description;

  expect([
    lookingFor({ prefPropType1: 'Condo', prefDistrictName1: 'Bedok' }),
    lookingFor({ prefDistrictName1: 'Bedok' }),
    lookingFor({}),
  ]).toEqual(['lead.details.looking.for.address Condo Bedok', 'Bedok', 'Not Available']);
  expect([contacted(), contacted(10), contacted(11)]).toEqual([
    'lead.details.recently.contacts_singular 1',
    'lead.details.recently.contacts_plural 10',
    'lead.details.recently.contacts_more_than_ten_agents',
  ]);
});
