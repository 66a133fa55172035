/*
 * Lets the agent choose features from chips on the step, or from a modal that lists them by group.
 * A chip press changes one code at once through `setValue`; the modal works on its own copy and
 * hands back a whole list. Applying that list both replaces the answer and passes the codes to
 * `offerAtom`, so that features picked in the modal appear as chips on the step.
 */
import { Button } from '@tessel/button';
import { type Atom, useAtomValue, useSetAtom, type WritableAtom } from 'jotai';
import { type ComponentProps, useState } from 'react';
import type { Choice } from '../../../fields/details/choicesOf';
import type { Field } from '../../fields/Field';
import { FieldChoices } from '../../fields/FieldChoices';
import { FieldFrame } from '../../fields/FieldFrame';
import { useField } from '../../fields/useField';
import { type Feature, FeatureChips } from './FeatureChips';
import { FeaturesModal } from './FeaturesModal';

interface FeaturesFieldProps extends Field<string[], Choice> {
  /** What the step offers, and the way to have it offer more. */
  offeredAtom: Atom<readonly Feature[]>;
  offer: readonly [WritableAtom<unknown, [string[]], unknown>, Atom<unknown>];
  groupsAtom: Atom<ComponentProps<typeof FeaturesModal>['groups']>;
}

/** Chips for the usual features. The others are in a modal, from which they join the step. */
export function FeaturesField({
  offeredAtom,
  offer: [offerAtom, offerResultAtom],
  groupsAtom,
  ...options
}: FeaturesFieldProps) {
  const { t, name, note, value, setValue, isEditable } = useField(options);
  const offered = useAtomValue(offeredAtom);
  const groups = useAtomValue(groupsAtom);
  const offerMore = useSetAtom(offerAtom);
  // The value is not used; reading the atom keeps it mounted for as long as the field is.
  useAtomValue(offerResultAtom);
  const [isOpen, setOpen] = useState(false);
  const chosen = value ?? [];
  const close = () => setOpen(false);

  function apply(codes: string[]) {
    close();
    // A list without `checked` replaces the answer, whereas a chip sends one code with its new
    // state.
    setValue({ code: codes });
    offerMore(codes);
  }

  // Stands after the hooks, since React needs them called in the same order on every render.
  if (groups.length === 0) return null;
  return (
    <FieldFrame fieldName={options.field} hasError={false}>
      <FieldChoices title={name} note={note} testID={options.testID}>
        <FeatureChips
          features={offered}
          chosen={chosen}
          onToggle={setValue}
          disabled={!isEditable}
          testID={options.testID}
        />
        <Button
          small
          type="tertiary"
          disabled={!isEditable}
          onPress={() => setOpen(true)}
          testID={`${options.testID}-more`}
        >
          <Button.Text>{t('features_more')}</Button.Text>
        </Button>
      </FieldChoices>
      {isOpen && (
        <FeaturesModal
          title={name}
          groups={groups}
          chosen={chosen}
          onApply={apply}
          onClose={close}
          testID={options.testID}
        />
      )}
    </FieldFrame>
  );
}
