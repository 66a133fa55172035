import { useTranslate } from '@core/i18n';
import { Icon } from '@tessel/icon';
import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  CircleOutline,
  ErrorWarningAlertFill,
} from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { currentScreenAtom, getSetVisitedScreenAtom } from './flowAtoms';
import { jumpToStepAtom } from './jumpToStepAtom';
import type { Step } from './stepsAtom';

const looks = {
  ahead: { icon: CircleOutline, color: 'icon/inactive/primary', label: '' },
  complete: {
    icon: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
    color: 'icon/success/primary',
    label: 'step_complete',
  },
  incomplete: {
    icon: ErrorWarningAlertFill,
    color: 'icon/error/primary',
    label: 'step_incomplete',
  },
} as const;

/** What the agent has not seen yet is not wrong. */
function lookOf({ validateAction, validationResult }: Step, isVisited: boolean) {
  const isUnchecked = validateAction && validationResult === undefined;
  if (!isVisited || isUnchecked) return looks.ahead;
  return validationResult ? looks.incomplete : looks.complete;
}

/** A step of the progress panel, and how it stands. A press leads to it. */
export function ProgressItem({ item }: { item: Step }) {
  const { screen, title } = item;
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const isCurrent = useAtomValue(currentScreenAtom) === screen;
  const isVisited = useAtomValue(getSetVisitedScreenAtom).includes(screen);
  const jump = useSetAtom(jumpToStepAtom);
  const { icon, color, label } = lookOf(item, isVisited);
  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-label={[t(title), label && t(label)].filter(Boolean).join(', ')}
      accessibilityState={{ selected: isCurrent }}
      backgroundColor={isCurrent ? 'fill/active/secondary' : 'surface'}
      onPress={() => jump(screen)}
      style={[styles.item, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Icon icon={icon} color={color} />
      <Text typography={isCurrent ? 'label/m' : 'body/s'}>{t(title)}</Text>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({ item: { flexDirection: 'row', alignItems: 'center' } });
