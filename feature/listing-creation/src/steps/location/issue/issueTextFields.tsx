/*
 * Gives the report form its four text inputs: city, township, postal code and street. They share
 * one private component, which translates the keys and builds the error text, and differ only in
 * texts, length limits, keyboard and test ID. They hold no state: value and error come from the
 * caller, and each change goes back to it.
 */
import { useAtomValue } from 'jotai';
import { getPostalCodeMaxLength } from '../../../data/project/postalCodeOf';
import { FieldInput, type FieldInputProps } from '../../../kit/fields/FieldInput';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { postalCodeAtom } from '../state/postalCode';

interface IssueFieldProps {
  value: string;
  onValueChange: (value: string) => void;
  hasError?: boolean;
}

interface Look extends Pick<FieldInputProps, 'inputMode' | 'maxLength' | 'testID'> {
  /** The keys of its name and of what stands in it while it is empty. */
  title: string;
  placeholder: string;
}

function IssueText({
  title,
  placeholder,
  onValueChange,
  hasError = false,
  ...input
}: IssueFieldProps & Look) {
  // The translated title serves twice, as the label and as the name inside the error message. The
  // remaining props, among them value and maxLength, go to the input unchanged.
  const t = useStepTexts();
  const name = t(title);
  return (
    <FieldInput
      {...input}
      title={name}
      placeholder={t(placeholder)}
      onChangeText={onValueChange}
      hasError={hasError}
      error={hasError ? t('empty_error', { type: name }) : undefined}
    />
  );
}

export const IssueModalCity = (field: IssueFieldProps) => (
  <IssueText
    {...field}
    title="location_city_title"
    placeholder="select_an_option"
    maxLength={100}
    testID="test-city"
  />
);

export const IssueModalTownship = (field: IssueFieldProps) => (
  <IssueText
    {...field}
    title="location_township_title"
    placeholder="location_township_text_placeholder"
    maxLength={50}
    testID="test-township"
  />
);

/**
 * The length limit depends on the build profile held with the postal code. Reading it is a hook,
 * so this must be rendered as a component and not called as a plain function.
 */
export const IssueModalPostalCode = (field: IssueFieldProps) => (
  <IssueText
    {...field}
    title="location_postal_code_title"
    placeholder="location_postal_code_placeholder"
    inputMode="numeric"
    maxLength={getPostalCodeMaxLength(useAtomValue(postalCodeAtom).buildProfile)}
    testID="test-postcode"
  />
);

export const IssueModalStreet = (field: IssueFieldProps) => (
  <IssueText
    {...field}
    title="location_street_title"
    placeholder="location_street_placeholder"
    maxLength={250}
    testID="test-street"
  />
);
