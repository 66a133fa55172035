import { Button } from '@tessel/button';
import type { TesselIcon } from '@tessel/icons';
import { MultiChips } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type Atom, useAtomValue, useSetAtom, type WritableAtom } from 'jotai';
import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Choice } from '../../draft/details/choicesOf';
import type { Field } from '../../kit/fields/Field';
import { FieldChoices } from '../../kit/fields/FieldChoices';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { useField } from '../../kit/fields/useField';
import { useStepTexts } from '../../kit/fields/useStepTexts';
import { TesselCustomModal } from '../../kit/TesselCustomModal';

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
  useAtomValue(offerResultAtom);
  const [isOpen, setOpen] = useState(false);
  const chosen = value ?? [];
  const close = () => setOpen(false);

  function apply(codes: string[]) {
    close();
    setValue({ code: codes });
    offerMore(codes);
  }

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
          type="secondary"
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

interface FeaturesModalProps {
  title: string;
  groups: readonly { title: string; details: readonly Feature[] }[];
  /** What is chosen when the modal opens. */
  chosen: readonly string[];
  /** Receives the new choice; closing the modal otherwise changes nothing. */
  onApply: (codes: string[]) => void;
  onClose: () => void;
  testID: string;
}

/** All that can be chosen, by group. */
function FeaturesModal({ title, groups, chosen, onApply, onClose, testID }: FeaturesModalProps) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const [selection, select] = useState([...chosen]);

  return (
    <TesselCustomModal visible onRequestClose={onClose}>
      <TesselCustomModal.Header title={title} onClose={onClose} />
      <TesselCustomModal.Body>
        <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x6') }}>
          {groups.map((group) => (
            <View key={group.title} style={{ gap: spacing('x3') }}>
              <Text typography="label/s">{group.title}</Text>
              <View style={[styles.chips, { gap: spacing('x2') }]}>
                <FeatureChips
                  features={group.details}
                  chosen={selection}
                  onToggle={({ code, checked }) => {
                    const others = selection.filter((other) => other !== code);
                    select(checked ? [...others, code] : others);
                  }}
                  testID={`${testID}-modal`}
                />
              </View>
            </View>
          ))}
        </ScrollView>
      </TesselCustomModal.Body>
      <TesselCustomModal.Footer>
        <Button testID={`${testID}-modal-apply`} onPress={() => onApply(selection)}>
          <Button.Text>{t('features_apply')}</Button.Text>
        </Button>
      </TesselCustomModal.Footer>
    </TesselCustomModal>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } });

interface Feature {
  code: string;
  description: string;
  icon: TesselIcon;
}

interface FeatureChipsProps {
  features: readonly Feature[];
  chosen: readonly string[];
  onToggle: (change: { code: string; checked: boolean }) => void;
  disabled?: boolean;
  /** With which the test ids of the chips begin. */
  testID: string;
}

const FeatureChips = ({ features, chosen, onToggle, disabled, testID }: FeatureChipsProps) =>
  features.map(({ code, description, icon: Icon }) => (
    <MultiChips
      key={code}
      checked={chosen.includes(code)}
      disabled={disabled}
      onSelectionChange={({ checked }) => onToggle({ code, checked: !checked })}
      testID={`${testID}-chip-${code}`}
    >
      <MultiChips.Icon>
        <Icon />
      </MultiChips.Icon>
      <MultiChips.Label>{description}</MultiChips.Label>
    </MultiChips>
  ));
