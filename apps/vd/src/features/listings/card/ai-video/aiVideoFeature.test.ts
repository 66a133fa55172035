import { isAIGenVideoFeatureExplored, setAIGenVideoFeatureExplored } from './aiVideoFeature';

test('the AI video feature is explored for the value given last alone', async () => {
  expect(await isAIGenVideoFeatureExplored('v1')).toBe(false);

  await setAIGenVideoFeatureExplored('v1');

  expect(await isAIGenVideoFeatureExplored('v1')).toBe(true);
  expect(await isAIGenVideoFeatureExplored('v2')).toBe(false);
});
