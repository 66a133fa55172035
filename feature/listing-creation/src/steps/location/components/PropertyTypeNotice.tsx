import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { propertyTypeAtom } from '../state/propertyKind';

/** Says in the list of sub-types what it waits for. */
export function PropertyTypeNotice() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  if (useAtomValue(propertyTypeAtom).value) return null;
  return (
    <Text typography="body/s" style={[styles.notice, { padding: spacing('x4') }]}>
      {t('location_choose_type_first')}
    </Text>
  );
}

const styles = StyleSheet.create({ notice: { textAlign: 'center' } });
