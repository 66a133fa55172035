import { ConnectionFailure } from '@core/http';
import type { ListingCreationEntity } from '@core/local-database';
import { failure, success } from '@core/result';
import { firstValueFrom } from 'rxjs';
import type { PostalCodeValidationResource } from '../../data/geocoding/PostalCodeValidationResource';
import { listingsWith } from './testing/listingsWith';
import { InvalidPostalCode, ValidatePostalCodeUseCase } from './ValidatePostalCodeUseCase';

const validate = jest.fn();
const check = async (
  postalCode: string | null,
  hidden: string[] = [],
  answers: Partial<ListingCreationEntity> = {},
) => {
  const listings = await listingsWith({ postalCode, ...answers }, hidden);
  const postalCodes = { validate } as unknown as PostalCodeValidationResource;
  return firstValueFrom(new ValidatePostalCodeUseCase(listings, postalCodes).invoke('1'));
};

test('a postal code is looked up, and asked for again only until it is found', async () => {
  const lost = new ConnectionFailure();
  validate.mockRejectedValueOnce(lost).mockResolvedValueOnce({ status: 'OK' });

  expect(await check('018956')).toEqual(failure(lost));
  expect(await check('018956')).toEqual(success());
  expect(await check('018956')).toEqual(success());
  expect(validate.mock.calls).toEqual([['018956'], ['018956']]);
});

test('a postal code without a place is wrong', async () => {
  validate.mockResolvedValue({ status: 'ZERO_RESULTS' });
  expect(await check('999999')).toEqual(failure(new InvalidPostalCode()));
});

test('only the postal codes that the agent can correct are looked up', async () => {
  validate.mockClear();
  expect([
    await check(null),
    await check(' '),
    await check('1', ['postalCode']),
    await check('1', [], { projectIsVerified: true }),
    await check('1', [], { listingEditPermissions: { locationPostalCode: false } }),
  ]).toEqual(Array(5).fill(success()));
  expect(validate).not.toHaveBeenCalled();
});
