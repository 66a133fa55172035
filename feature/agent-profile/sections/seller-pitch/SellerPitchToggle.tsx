import { Switch } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';

interface Props {
  enabled: boolean;
  disabled: boolean;
  onToggle: () => void;
  onLearnMorePress: () => void;
}

/** Says what the pitch is for, and switches it on and off. */
export function SellerPitchToggle({ enabled, disabled, onToggle, onLearnMorePress }: Props) {
  const gap = useTessel().spacing('x1');
  const translate = useAgentsTranslation();
  return (
    <View style={{ gap }}>
      <Text role="heading" typography="label/m">
        {translate('vendaro')}
      </Text>
      <View style={styles.row}>
        <Text typography="body/xs" style={styles.text}>
          {translate('vendaro_toggle_description')}{' '}
          <Text typography="body/xs" role="link" underline onPress={onLearnMorePress}>
            {translate('vendaro_learn_more')}
          </Text>
        </Text>
        <Switch
          checked={enabled}
          disabled={disabled}
          onCheckedChange={onToggle}
          aria-label={translate('vendaro')}
          style={styles.switch}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { maxWidth: '80%', flexShrink: 1 },
  switch: { alignSelf: 'center', paddingHorizontal: 0, paddingVertical: 0 },
});
