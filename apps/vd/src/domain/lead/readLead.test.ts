import { readLead } from './readLead';

test('what the services write in several forms has one in the app', () => {
  const told = { leaseTerm: 12, propertySize: 850, hasPets: 1, minPrice: 3000, address: null };
  expect(
    readLead({ id: 7, labels: [{ labelId: 3, name: 'Hot' }], consumerSharedPreferences: told }),
  ).toEqual({
    leadId: '7',
    labels: [{ labelId: '3', name: 'Hot' }],
    consumerSharedPreferences: { ...told, leaseTerm: '12', propertySize: '850' },
  });
  expect(readLead({ name: 'nobody' })).toBeUndefined();
});
