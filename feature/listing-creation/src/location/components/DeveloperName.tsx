import { FieldName } from '@core/local-database';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import {
  developerNameAtom,
  setDeveloperNameActionAtom,
  setDeveloperNameResultAtom,
} from '../state/facts';
import { isProjectVerifiedAtom } from '../state/isProjectVerifiedAtom';
import { fieldOf } from './fieldOf';
import { LocationField } from './LocationField';
import { PausedInput } from './PausedInput';
import { useLocationTexts } from './useLocationTexts';

function DeveloperNameText() {
  const t = useLocationTexts();
  const { spacing } = useTessel();
  const { value } = useAtomValue(developerNameAtom);
  const setValue = useSetAtom(setDeveloperNameActionAtom);
  const isKnown = useAtomValue(isProjectVerifiedAtom);
  if (isKnown && !value) return null;

  const title = t('location_developer_name_title');
  return (
    <LocationField fieldName={FieldName.DeveloperName} hasError={false}>
      {isKnown ? (
        <>
          <Text typography="label/s" style={{ marginBottom: spacing('x1') }}>
            {title}
          </Text>
          <Text typography="body/s">{value}</Text>
        </>
      ) : (
        <PausedInput
          title={title}
          subtitle={t('location_optional')}
          placeholder={t('location_developer_name_placeholder')}
          testID="test-developer-name"
          maxLength={100}
          returnKeyType="next"
          value={value}
          onUpdate={setValue}
        />
      )}
    </LocationField>
  );
}

/** The developer of a known project is only shown. */
export const DeveloperName = fieldOf(
  FieldName.DeveloperName,
  [setDeveloperNameResultAtom],
  DeveloperNameText,
);
