import { getAlertProperties } from '@vd/kit/getAlertProperties';

test('an alert of no known kind is neutral, whatever a caller did to the last one', () => {
  const { backgroundColor } = getAlertProperties('info-neutral');
  getAlertProperties().backgroundColor = 'fill/error/primary';

  for (const kind of [undefined, '', 'constructor']) {
    expect(getAlertProperties(kind)).toMatchObject({ iconName: 'InfoIcon', backgroundColor });
  }
  expect(getAlertProperties('info').backgroundColor).not.toBe(backgroundColor);
});
