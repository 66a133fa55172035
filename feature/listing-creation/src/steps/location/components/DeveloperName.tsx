import { FieldName } from '@core/local-database';
import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { trueAtom } from '../../../kit/fields/Field';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { isProjectVerifiedAtom, valueIn } from '../state/answers';
import * as facts from '../state/facts';
import { PausedField, type PausedFieldProps } from './PausedField';

function DeveloperNameControl(field: PausedFieldProps) {
  const t = useStepTexts();
  const name = useAtomValue(field.valueAtom);
  const isKnown = useAtomValue(isProjectVerifiedAtom);
  if (!isKnown) return <PausedField {...field} />;
  if (!name) return null;
  return (
    <FieldFrame fieldName={field.field} hasError={false}>
      <Text typography="label/s">{t(field.title)}</Text>
      <Text typography="body/s">{name}</Text>
    </FieldFrame>
  );
}

/** The developer of a known project is only shown. */
export const DeveloperName = fieldOf(DeveloperNameControl, {
  field: FieldName.DeveloperName,
  title: 'location_developer_name_title',
  placeholder: 'location_developer_name_placeholder',
  isOptionalAtom: trueAtom,
  testID: 'test-developer-name',
  maxLength: 100,
  returnKeyType: 'next',
  valueAtom: valueIn(facts.developerNameAtom),
  input: [facts.setDeveloperNameActionAtom, facts.setDeveloperNameResultAtom],
});
