import { BuildProfile } from '@core/env';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { descriptionUIAtom } from '../../../fields/description/descriptionStep';
import { useStepTexts } from '../../fields/useStepTexts';

/** Tells that the texts are rewritten for the other portal. */
export function Disclaimer() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { isDisclaimerVisible, buildProfile } = useAtomValue(descriptionUIAtom);
  if (!isDisclaimerVisible) return null;
  const market = t(buildProfile === BuildProfile.Malaysia ? 'orlenta' : 'vandelo');
  return (
    <View style={{ marginBottom: spacing('x6') }}>
      <Text typography="label/s">{`${t('disclaimer')}:`}</Text>
      <Text typography="label/xs">{t('disclaimer_description', { market })}</Text>
    </View>
  );
}
