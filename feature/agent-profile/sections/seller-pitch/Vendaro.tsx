import { Divider } from '@tessel/divider';
import { Switch } from '@tessel/selection';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useToast } from '../../kit/toast/useToast';
import { useSaving } from '../../kit/useSaving';
import { agentProfileAtom } from '../../state/profileAtoms';
import { agentIdAtom } from '../../state/rootAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileTracker } from '../../useProfileTracker';
import { SellerPitchActions } from './SellerPitchActions';
import { SellerPitchLearnMoreModal } from './SellerPitchLearnMoreModal';
import {
  descriptionMaxLengthByRegion,
  getSellerPitchCountActionAtom,
  SellerPitchMode,
  validationErrorAtom,
} from './sellerPitchAtoms';
import { useVendaro } from './useVendaro';
import {
  mapSellerPitchExceptionToValidationError,
  ValidationError,
  validateSellerPitch,
} from './validation';

const messageOf = (exception: unknown) => (exception instanceof Error ? exception.message : '');

const TrackingEditedAiSummary = { Y: 'Y', N: 'N' } as const;
const TrackingPlanFeatureAction = { On: 'ON', Off: 'OFF' } as const;

/** Reports what the agent does with the seller pitch. */
function useVendaroAnalytics() {
  const track = useProfileTracker();
  const reports = (label: string) => (data: object) => track(label, data);
  return {
    kwmFeatureClick: reports('kwm_feature_click'),
    kwmGenerateSummaryClick: reports('kwm_generate_summary_click'),
    kwmRegenerateSummary: reports('kwm_regenerate_summary'),
    kwmSummarySaved: reports('kwm_summary_saved'),
    kwmEditCancel: reports('kwm_edit_cancel'),
  };
}

const { Y, N } = TrackingEditedAiSummary;

/** How often the agent may still have a pitch written. */
function useRemainingPitches() {
  const agentId = useAtomValue(agentIdAtom);
  const count = useSetAtom(getSellerPitchCountActionAtom);
  const [remaining, setRemaining] = useState<number>();
  useEffect(() => {
    if (!agentId) return;
    count(agentId).then((outcome) => {
      if (outcome?.status === 'success') setRemaining(outcome.data.remainingPitchCount);
    });
  }, [agentId, count]);
  return [remaining, setRemaining] as const;
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    section: { padding: spacing('x4'), gap: spacing('x4') },
    divider: { marginHorizontal: spacing('x4'), width: 'auto' },
  }),
);

function SellerPitch() {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const vendaro = useVendaro();
  const { state, actions } = vendaro;
  const report = useVendaroAnalytics();
  const send = useSaving('details');
  const { showError } = useToast();
  const setValidationError = useSetAtom(validationErrorAtom);
  const [remaining, setRemaining] = useRemainingPitches();
  const [isExplained, setExplained] = useState(false);
  /** From one save or cancel to the next. */
  const period = useRef({ initialText: state.description, rewrites: 0 });

  const aiGenerated = state.mode === SellerPitchMode.Generated ? Y : N;
  const leaveField = () => {
    Keyboard.dismiss();
    actions.onBlur();
  };

  const onToggle = async () => {
    const { On, Off } = TrackingPlanFeatureAction;
    report.kwmFeatureClick({ action: state.enabled ? Off : On });
    const outcome = await actions.toggle();
    if (outcome?.status === 'failure') showError({ title: translate('failed_to_save') });
  };

  const generate = async (request: typeof actions.generate) => {
    const outcome = await request();
    if (outcome?.status === 'success') setRemaining(outcome.data.remainingPitchCount);
    if (outcome?.status === 'failure') {
      showError({
        title: translate('something_went_wrong'),
        message: messageOf(outcome.exception),
      });
    }
  };
  const onGenerate = () => {
    report.kwmGenerateSummaryClick({ remaining_count: remaining });
    generate(actions.generate);
  };
  const onRegenerate = () => {
    period.current.rewrites += 1;
    report.kwmRegenerateSummary({ rewrites: period.current.rewrites });
    generate(actions.regenerate);
  };

  const onSave = () => {
    const finalText = state.description;
    const error = validateSellerPitch(finalText);
    if (error) {
      setValidationError(error);
      return;
    }
    leaveField();
    send(async () => {
      const outcome = await actions.save();
      if (outcome?.status !== 'failure') return outcome;
      const reason = mapSellerPitchExceptionToValidationError(messageOf(outcome.exception));
      setValidationError(reason);
      // Any other reason is one to mend, and stands at the field.
      return reason === ValidationError.SaveFailed ? outcome : undefined;
    });
    report.kwmSummarySaved({
      action: 'save',
      ai_generated: aiGenerated,
      character_count: state.descriptionLength,
      edited_ai_summary: aiGenerated,
      final_text: finalText,
      initial_text: period.current.initialText,
      rewrite_limit_reached: (remaining ?? 0) > 0 ? N : Y,
      rewrites: period.current.rewrites,
      summary_type: 'accepted_ai_summary',
    });
    period.current = { initialText: finalText, rewrites: 0 };
  };

  const onCancel = () => {
    const { rewrites } = period.current;
    period.current = { initialText: actions.cancel(), rewrites: 0 };
    leaveField();
    report.kwmEditCancel({
      action: 'cancel',
      final_text: state.description,
      ai_generated: aiGenerated,
      rewrites,
    });
  };

  return (
    <>
      <View style={styles.section} testID="seller-pitch">
        <SellerPitchToggle
          enabled={state.enabled}
          disabled={state.disabled}
          onToggle={onToggle}
          onLearnMorePress={() => setExplained(true)}
        />
        {state.enabled && (
          <>
            <SellerPitchField {...vendaro} />
            <SellerPitchActions
              {...state}
              remainingPitchCount={remaining}
              onGenerate={onGenerate}
              onRegenerate={onRegenerate}
              onCancel={onCancel}
              onSave={onSave}
            />
          </>
        )}
        <SellerPitchLearnMoreModal isVisible={isExplained} onClose={() => setExplained(false)} />
      </View>
      <Divider style={styles.divider} />
    </>
  );
}

/** The short text with which the profile speaks to owners who want to sell. */
export const Vendaro = () =>
  useAtomValue(agentProfileAtom)?.shouldShowSellerProfileSection !== false && <SellerPitch />;

interface SellerPitchToggleProps {
  enabled: boolean;
  disabled: boolean;
  onToggle: () => void;
  onLearnMorePress: () => void;
}

/** Says what the pitch is for, and switches it on and off. */
function SellerPitchToggle({
  enabled,
  disabled,
  onToggle,
  onLearnMorePress,
}: SellerPitchToggleProps) {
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

function SellerPitchField({ state, actions }: ReturnType<typeof useVendaro>) {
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
        <TextField.HelperLayout.HelpText style={sellerPitchFieldStyles.help}>
          {translate(validationError ? `seller_pitch_${validationError}` : 'seller_pitch_help')}
        </TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  );
}

const sellerPitchFieldStyles = StyleSheet.create({ help: { flex: 1 } });
