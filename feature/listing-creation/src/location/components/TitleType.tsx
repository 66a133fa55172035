import { FieldName } from '@core/local-database';
import { Chip } from '@tessel/chip';
import { Text } from '@tessel/text';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateTitleTypeResultAtom } from '../../steps/frame/checks/locationChecks';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import {
  setTitleTypeActionAtom,
  setTitleTypeResultAtom,
  titleTypeAtom,
  titleTypesOptionsAtom,
} from '../state/facts';
import { Chips } from './Chips';
import { fieldOf } from './fieldOf';
import { LocationField } from './LocationField';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function TitleTypeChips() {
  const t = useLocationTexts();
  const { value } = useAtomValue(titleTypeAtom);
  const options = useAtomValue(titleTypesOptionsAtom);
  const setValue = useSetAtom(setTitleTypeActionAtom);
  const hasError = useFailure(validateTitleTypeResultAtom) !== undefined;
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.TitleType,
    fieldKey: ListingEditPermissionsKey.TitleType,
  });
  const title = t('location_title_type_title');
  return (
    <LocationField fieldName={FieldName.TitleType} hasError={hasError}>
      <Chips title={title}>
        {options.map(({ code, description }) => (
          <Chip
            key={code}
            testID={`test-title-type-option-${code}`}
            active={code === value}
            disabled={!isEditable}
            onPress={() => setValue(code === value ? '' : code)}
          >
            <Chip.Text>{description}</Chip.Text>
          </Chip>
        ))}
      </Chips>
      {hasError && (
        <Text
          typography="caption/xs"
          color="text/error/primary"
          testID="test-title-type-input-error-message"
        >
          {t('empty_error', { type: title })}
        </Text>
      )}
    </LocationField>
  );
}

export const TitleType = fieldOf(FieldName.TitleType, [setTitleTypeResultAtom], TitleTypeChips);
