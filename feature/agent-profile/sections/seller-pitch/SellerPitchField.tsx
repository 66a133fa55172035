import { TextField } from '@tessel/text-field';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { descriptionMaxLengthByRegion } from './sellerPitchAtoms';
import type { useVendaro } from './useVendaro';

export function SellerPitchField({ state, actions }: ReturnType<typeof useVendaro>) {
  const translate = useAgentsTranslation();
  const { description, descriptionLength, validationError, disabled, isLoading } = state;
  const { onBlur } = actions;

  // A field that goes away while it is written in does not tell that it was left.
  useEffect(() => () => onBlur(), [onBlur]);

  return (
    <TextField
      maxLength={descriptionMaxLengthByRegion}
      currentLength={descriptionLength}
      // AI may write more than fits.
      error={!!validationError || descriptionLength > descriptionMaxLengthByRegion}
      disabled={disabled || isLoading}
    >
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          multiline
          numberOfLines={3}
          value={description}
          onChangeText={actions.setDescription}
          onFocus={() => actions.onFocus()}
          onBlur={() => onBlur()}
          placeholder={translate('seller_pitch_placeholder')}
          accessibilityLabel={translate('vendaro')}
          testID="seller-pitch-input"
        />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText style={styles.help}>
          {translate(validationError ? `seller_pitch_${validationError}` : 'seller_pitch_help')}
        </TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  );
}

const styles = StyleSheet.create({ help: { flex: 1 } });
