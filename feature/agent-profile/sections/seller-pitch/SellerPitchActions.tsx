import { Button, RoundButton } from '@tessel/button';
import { Ai3StarsSparklesFill, RefreshRenewFill } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { SellerPitchMode } from './sellerPitchAtoms';

interface Props {
  mode: SellerPitchMode;
  isDirty: boolean;
  isFocused: boolean;
  disabled: boolean;
  isLoading: boolean;
  isSaveDisabled: boolean;
  /** How often the agent may still have a pitch written; unknown at first. */
  remainingPitchCount?: number;
  onGenerate: () => void;
  onRegenerate: () => void;
  onCancel: () => void;
  onSave: () => void;
}

type GenerateProps = Pick<
  Props,
  'disabled' | 'isLoading' | 'onGenerate' | 'remainingPitchCount'
> & {
  showText?: boolean;
};

function GenerateButton({
  disabled,
  isLoading,
  onGenerate,
  remainingPitchCount,
  showText = true,
}: GenerateProps) {
  const translate = useAgentsTranslation();
  const hasMany = remainingPitchCount !== undefined && remainingPitchCount > 2;
  const count = remainingPitchCount === undefined ? '' : `(${remainingPitchCount})`;
  const text = hasMany
    ? translate('seller_button_text')
    : translate('generate_seller_pitch', { count }).trim();
  return (
    <Button
      type="secondary"
      small
      disabled={disabled || isLoading || remainingPitchCount === 0}
      accessibilityLabel={text}
      onPress={onGenerate}
      testID="generate-button"
    >
      <Button.Icon>{hasMany ? <Ai3StarsSparklesFill /> : <RefreshRenewFill />}</Button.Icon>
      {showText && <Button.Text>{text}</Button.Text>}
    </Button>
  );
}

type EndProps = Pick<Props, 'isLoading' | 'isSaveDisabled' | 'onCancel' | 'onSave'> & {
  canCancel?: boolean;
};

/** Drops or saves the text. */
function SaveAndCancel({
  isLoading,
  isSaveDisabled,
  onCancel,
  onSave,
  canCancel = true,
}: EndProps) {
  const translate = useAgentsTranslation();
  return (
    <View style={styles.end}>
      {canCancel && (
        <Button type="tertiary" small disabled={isLoading} onPress={onCancel}>
          <Button.Text underline>{translate('cancel')}</Button.Text>
        </Button>
      )}
      <Button type="secondary" small disabled={isSaveDisabled} onPress={onSave}>
        <Button.Text>{translate('save')}</Button.Text>
      </Button>
    </View>
  );
}

/** What can be done with the text in the field. */
export function SellerPitchActions({
  mode,
  isDirty,
  isFocused,
  remainingPitchCount,
  onGenerate,
  onRegenerate,
  ...props
}: Props) {
  const gap = useTessel().spacing('x2');
  const translate = useAgentsTranslation();
  const { disabled, isLoading } = props;

  if (mode !== SellerPitchMode.Idle) {
    return (
      <View style={[styles.row, { gap }]}>
        <RoundButton
          type="secondary"
          small
          loading={isLoading}
          disabled={disabled || isLoading}
          accessibilityLabel={translate('regenerate_seller_pitch')}
          onPress={onRegenerate}
        >
          <RefreshRenewFill />
        </RoundButton>
        <SaveAndCancel {...props} canCancel={isDirty} />
      </View>
    );
  }
  // A text that was typed and left can still be saved.
  const isEditing = isFocused || isDirty;
  return (
    <View style={[styles.row, { gap }]}>
      <GenerateButton
        disabled={disabled}
        isLoading={isLoading}
        onGenerate={onGenerate}
        remainingPitchCount={remainingPitchCount}
        showText={!isEditing}
      />
      {isEditing && <SaveAndCancel {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
