import { INITIAL_FILTER_DATA } from '@vd/domain/lead/filters/leadFilters';
import { initialSearchOptions } from '@vd/domain/lead/store/leadQuery';
import { mapFilterForEvent } from './mapFilterForEvent';

const narrowed = {
  searchText: 'sail',
  filters: INITIAL_FILTER_DATA,
  searchOptions: initialSearchOptions,
  paginationInfo: { totalRecords: 7 },
};

test('analytics hears of the filters under its own names', () => {
  const filters = {
    'lead-quality': ['HOT', 'COLD,NEW,OLD'],
    'lead-type': ['INACTIVE_LISTING', 'ACTIVE_LISTING'],
    leadIntent: ['SELL'],
    role: ['AGENT', 'CONSUMER'],
    status: ['NEW'],
  };
  const searchOptions = { ...initialSearchOptions, selectedEnquirer: {} };

  expect(mapFilterForEvent({ ...narrowed, filters, searchOptions }, false)).toEqual({
    eventData: {
      free_text_search: 'sail',
      lead_quality: ['HOT', 'OTHERS'],
      via: [],
      lead_type: ['active_listing', 'inactive_listing', 'seller_profile'],
      search_category: 'Enquirer',
      is_seller_lead: 'Yes',
      status: 'Unread',
      enquirer_type: 'Agent, Not Agent',
      result: 7,
      quickFilter: ['Hot', 'Agent', 'Seller', 'Unread'],
    },
  });
});

test.each([[[]], [['NEW,READ']]])('a status of %j is no filter', (status) => {
  const filters = { ...INITIAL_FILTER_DATA, status };

  expect(mapFilterForEvent({ ...narrowed, filters }, true).eventData).toMatchObject({
    lead_quality: '',
    search_category: null,
    status: 'All',
    quickFilter: [],
  });
});
