import { failure, success } from '@core/result';
import { firstValueFrom } from 'rxjs';
import { asked, sandbox, signIn } from '../testing/signIn';
import { FetchListingRuleUseCase } from './FetchListingRuleUseCase';
import { ListingRuleRepository } from './ListingRuleRepository';

const steps = [{ type: 'regex', condition: '^x' }];
const headline = ['allowedCharacters', 'firstLetterInSentenceCapitalized'].map((ruleName) => ({
  ruleName,
  steps,
}));
const fields = {
  price: { field: 'price', min: 1, max: 9, range: { min: 2 }, steps: [1] },
  size: { range: { min: 2 }, min: 3 },
};

test('rules of headlines and fields are kept as their readers want them', async () => {
  const container = await signIn('orl');
  const rules = container.get(ListingRuleRepository);
  const fetch = () => firstValueFrom(container.get(FetchListingRuleUseCase).invoke());
  const answer = (body: object) => sandbox.faults.order({ request: 'rules', status: 200, body });
  answer({ rules: {} });
  answer({ rules: { HDB__SALE: { fields }, HDB: { fields } }, additionalRules: { headline } });

  expect(await fetch()).toEqual(failure(expect.any(TypeError)));
  expect(await Promise.all([fetch(), fetch()])).toEqual([success(), success()]);

  expect(asked('listings')).toEqual(
    Array(2).fill('GET /listings/v5/listings/rules?country=my&brand=orl'),
  );
  expect(await rules.get(['headline', 'headlineTH'])).toMatchObject([
    { name: 'allowedCharacters', field: 'headline', steps: [{ type: 'regex', regex: '^x' }] },
  ]);
  const found = await rules.getMultipleFieldValidation(['price', 'size', 'none'], 'HDB', 'SALE');
  expect(found).toMatchObject({
    price: { validation: { min: 2, max: 9, steps: [1] } },
    size: { validation: { min: 3 } },
    none: null,
  });
  expect(found.price?.validation).not.toHaveProperty('field');
});
