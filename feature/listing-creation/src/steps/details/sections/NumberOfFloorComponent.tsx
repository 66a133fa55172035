/*
 * Shows the number of floors of a building or asks for it, depending on `isNumberOfFloorEditable`.
 * When editable, typed text is turned into a whole number, held between 1 and 150 and saved
 * through the action atom; otherwise the value stands as plain text, or nothing shows if there is
 * none. `FloorDetails` reads `hasNumberOfFloorAtom` to learn whether this field gives its section
 * something to show.
 */
import { FieldName } from '@core/local-database';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { setNumberOfFloorActionAtom, setNumberOfFloorResultAtom } from '../../../draft/details';
import { detailsUIAtom } from '../../../draft/details/detailsStep';
import { uiOf } from '../../../draft/details/uiOf';
import { integerOf } from '../../../draft/state';
import { type Field, trueAtom } from '../../../kit/fields/Field';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { TypedField } from '../../../kit/fields/TypedField';
import { useField } from '../../../kit/fields/useField';
import { useTypedText } from '../../../kit/fields/useTypedText';

const isOwnAnswerAtom = uiOf('isNumberOfFloorEditable');
/**
 * A count of 0, an empty text and a lone dash all count as unknown; 12 passes as number or text.
 */
const isTold = (floors: string | number | null | undefined) => !!floors && floors !== '-';

/** A known project whose floors nobody has counted has nothing to tell or to ask. */
export const hasNumberOfFloorAtom = atom((get) => {
  const { isNumberOfFloorVisible, isNumberOfFloorEditable, numberOfFloor } = get(detailsUIAtom);
  return isNumberOfFloorVisible && (isNumberOfFloorEditable || isTold(numberOfFloor));
});

/** The floors of a known project are told, those of any other building are asked for. */
function NumberOfFloor(options: Field<string, number | null>) {
  const { spacing } = useTessel();
  const state = useField(options);
  const { name, value, setValue } = state;
  const isOwnAnswer = useAtomValue(isOwnAnswerAtom);
  // The field edits text while the draft keeps a number or null, so the text is converted on its
  // way out.
  const text = useTypedText(value, (floors) => setValue(integerOf(floors)));

  function change(typed: string) {
    const floors = integerOf(typed);
    // A typed 0 becomes 1 and 151 becomes 150. Null is kept apart, as `Math.max` would turn it
    // into 1 and refill a field just cleared.
    const clamped = floors === null ? null : Math.min(Math.max(floors, 1), 150);
    text.onChangeText(clamped?.toString() ?? '');
  }

  if (!isOwnAnswer) {
    if (!isTold(value)) return null;
    return (
      <FieldFrame fieldName={options.field} hasError={false} style={{ gap: spacing('x1') }}>
        <Text typography="label/s">{name}</Text>
        <Text typography="body/s">{value}</Text>
      </FieldFrame>
    );
  }
  // `onChangeText` must follow the spread, or the one inside `text` would win and skip the limits.
  return (
    <TypedField
      options={options}
      state={state}
      inputMode="numeric"
      maxLength={3}
      {...text}
      onChangeText={change}
    />
  );
}

export const NumberOfFloorComponent = fieldOf(NumberOfFloor, {
  field: FieldName.ProjectFloors,
  permission: ListingEditPermissionsKey.Floors,
  title: 'number_of_floor',
  isOptionalAtom: trueAtom,
  testID: 'test-number-of-floor',
  valueAtom: uiOf('numberOfFloor'),
  input: [setNumberOfFloorActionAtom, setNumberOfFloorResultAtom],
});
