/*
 * Draws a chip for each feature and reports a press to the parent. The choice is held by the
 * parent, so the step and the modal can both use these chips with selections of their own.
 */
import type { TesselIcon } from '@tessel/icons';
import { MultiChips } from '@tessel/selection';

export interface Feature {
  code: string;
  description: string;
  icon: TesselIcon;
}

interface Props {
  features: readonly Feature[];
  chosen: readonly string[];
  /**
   * `checked` is the state wanted for the code: the modal adds the code on true and drops it on
   * false.
   */
  onToggle: (change: { code: string; checked: boolean }) => void;
  disabled?: boolean;
  /** With which the test ids of the chips begin. */
  testID: string;
}

export const FeatureChips = ({ features, chosen, onToggle, disabled, testID }: Props) =>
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
