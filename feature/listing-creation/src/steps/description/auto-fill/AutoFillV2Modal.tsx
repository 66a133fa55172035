/*
 * Lets the agent choose wishes, have texts generated from them, refine the outcome and finally
 * apply it to the listing. The wishes, the offered texts and the count of generations live in
 * atoms of autoFillAtoms. Generating joins the wishes into a prompt and sends the last offered
 * texts along with it; the answer comes back through autoFillV2GeneratedAtom and is shown at the
 * top. Applying is possible once something is offered, and its success resets that state.
 */
import { FormScrollView, type FormScrollViewRef } from '@platform/form-scroll-view';
import { Button } from '@tessel/button';
import { Card } from '@tessel/card';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AUTO_FILL_V2_ADDITIONAL_HINT_OPTION_KEYS,
  AUTO_FILL_V2_ANALYTICS_ACTION,
  AUTO_FILL_V2_CONTENT_FORMAT_OPTION_KEYS,
  AUTO_FILL_V2_LOADING_MESSAGE_KEYS,
  AUTO_FILL_V2_LOADING_MESSAGE_ROTATION_MS,
  AUTO_FILL_V2_TONE_OPTION_KEYS,
} from '../../../draft/description/autoFill';
import { descriptionUIAtom } from '../../../draft/description/descriptionStep';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { LoaderLayer } from '../../../kit/frame/LoaderOverlay';
import { TesselCustomModal } from '../../../kit/TesselCustomModal';
import * as atoms from './autoFillAtoms';
import { generateAutoFillV2ResultAtom } from './autoFillAtoms';
import { ChipRow } from './ChipRow';
import { useAutoFillTracker } from './useAutoFillTracker';

const {
  clickAiDescriptionsGenerate,
  clickAiDescriptionsSelectTags,
  clickAiDescriptionsEditHint,
  clickAiDescriptionsApply,
} = AUTO_FILL_V2_ANALYTICS_ACTION;

/**
 * Returns a new array and leaves the old one as it was, so that the atom sees a change. With ['a',
 * 'b'], toggling 'a' gives ['b'], and toggling 'c' gives ['a', 'b', 'c'].
 */
const toggled = (chosen: readonly string[], option: string) =>
  chosen.includes(option) ? chosen.filter((other) => other !== option) : [...chosen, option];

/** Has AI write both texts as the agent wishes, again and again, until they are taken over. */
export function AutoFillV2Modal() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  // isAutoFillDisabled blocks only generating; texts that are already offered can still be
  // applied.
  const { attempts, totalAttempts, isAutoFillDisabled } = useAtomValue(descriptionUIAtom);
  const [tone, setTone] = useAtom(atoms.selectedToneAtom);
  const [format, setFormat] = useAtom(atoms.selectedContentFormatAtom);
  const [hints, setHints] = useAtom(atoms.selectedAdditionalHintsAtom);
  const [suggestions, setSuggestions] = useAtom(atoms.selectedRefineSuggestionsAtom);
  const [hint, setHint] = useAtom(atoms.hintAtom);
  const offered = useAtomValue(atoms.autoFillV2GeneratedAtom);
  const generation = useAtomValue(atoms.generateAutoFillV2ResultAtom);
  const application = useAtomValue(atoms.applyAutoFillV2ResultAtom);
  const generateTexts = useSetAtom(atoms.generateAutoFillV2ActionAtom);
  const applyTexts = useSetAtom(atoms.applyAutoFillV2ActionAtom);
  // Runs from the header, from a close request of the modal and at unmounting, whereas reset runs
  // only after the texts were applied.
  const close = useSetAtom(atoms.closeAutoFillV2Atom);
  const reset = useSetAtom(atoms.resetAutoFillV2Atom);
  // Gives the handlers the state at the moment of the press, where the values of the hooks are
  // those of the last render.
  const store = useStore();
  const track = useAutoFillTracker();
  // The hint as it was when the field last lost focus. A ref will do, as nothing on the screen
  // depends on it.
  const trackedHint = useRef('');

  // close is returned as the cleanup, not called here. It thus runs when the modal goes away
  // without its close button, for instance because the whole step is left.
  useEffect(() => close, [close]);
  const list = useRef<FormScrollViewRef>(null);
  // New texts appear above the chips, where an agent who has scrolled down to the hints would miss
  // them. Nothing scrolls while there is no offer.
  useEffect(() => {
    if (offered) list.current?.scrollTo({ y: 0, animated: true });
  }, [offered]);

  // The chips work with translated texts, not keys, so tone, format and hints hold the words the
  // agent sees, and these go into the prompt and the tracking as they are.
  const options = (keys: readonly string[]) => keys.map((key) => t(key));
  // Taking a choice back is tracked just like making it.
  const pick = (choose: () => void) => {
    track(clickAiDescriptionsSelectTags);
    choose();
  };

  // Tracks a hint when the field loses focus, not at each letter. Leaving it twice with 'near
  // park' counts once, also when only spaces around it have changed. Emptying the field is not
  // tracked but remembered, so the same words typed again afterwards count anew.
  function endHint() {
    const typed = hint.trim();
    if (typed && typed !== trackedHint.current) track(clickAiDescriptionsEditHint);
    trackedHint.current = typed;
  }

  // The status is read from the store because a second quick press may come before the render that
  // shows the button as loading.
  function generate() {
    // Each request costs an attempt, also one whose answer nobody waits for.
    if (store.get(generateAutoFillV2ResultAtom)?.status === 'loading') return;
    // With the tone 'Friendly', no format, the hints 'Pool' and 'Gym' and ' near park ' typed, the
    // prompt has three lines: 'Tone of voice: Friendly.', 'Mention: Pool, Gym.' and 'near park'.
    const userPrompt = promptOf({ tone, format, hints, suggestions, hint });
    // Counted at the request, so a generation that fails later is included: after two requests
    // this one makes it 3.
    const times = store.get(atoms.generationsAtom).times + 1;
    // Kept for apply, which reports on the request last made; the chips may have been changed
    // since.
    store.set(atoms.generationsAtom, { times, hadWishes: userPrompt !== '' });
    // Both previous texts are undefined for a first generation. Later the prompt can refer to what
    // was offered before, as the suggestions do.
    generateTexts({
      userPrompt,
      previousHeadline: offered?.headline,
      previousDescription: offered?.description,
    });
    // The suggestions belong to the texts about to be replaced, while tone, format and hints stay
    // chosen for the next round. The tracking below still reports the suggestions, because the
    // variable keeps its value from this render.
    setSuggestions([]);
    track(clickAiDescriptionsGenerate, {
      generated_times: times,
      hints_pre_selected: [...hints, ...suggestions],
      hints_self_typed: hint.trim(),
      tone_of_voice: tone,
      content_format: format,
    });
  }

  // Tracks the press before the outcome is known, so an application that fails is counted as well.
  async function apply() {
    const { times, hadWishes } = store.get(atoms.generationsAtom);
    track(clickAiDescriptionsApply, {
      generated_times: times,
      generated_with_hints: hadWishes ? 'yes' : 'no',
    });
    // Only a success resets. After a failure the offered texts stay, the error shows in the
    // footer, and the agent can press again.
    const outcome = await applyTexts();
    if (outcome?.status === 'success') reset();
  }

  // Also disables applying, so that texts about to be replaced are not taken over in the meantime.
  const isWriting = generation?.status === 'loading';
  // Generating and applying share one error text, so it doesn't tell which of them failed.
  const hasFailed = generation?.status === 'failure' || application?.status === 'failure';
  // Before the first offer there are only the wishes and a primary button to generate. With an
  // offer come the texts, the suggestions if there are any, and the button to apply, while
  // generating turns secondary. Tone and format allow one choice each, and pressing the chosen
  // chip clears it; hints and suggestions allow several. The attempts are hidden only while the
  // total is null or undefined, so a total of 0 is shown.
  return (
    <TesselCustomModal visible onRequestClose={close}>
      <TesselCustomModal.Header title={t('ai_generation_title')} onClose={close} />
      <TesselCustomModal.Body>
        <FormScrollView ref={list}>
          <View style={{ padding: spacing('x4'), gap: spacing('x6') }}>
            {offered && (
              <Card accessible={false} style={{ gap: spacing('x3') }}>
                <Card.Title>{offered.headline}</Card.Title>
                <Card.Text>{offered.description}</Card.Text>
              </Card>
            )}
            {offered && offered.suggestedPrompts.length > 0 && (
              <View style={{ gap: spacing('x3') }}>
                <SectionHeader title={t('auto_fill_v2_refine')} />
                <ChipRow
                  options={offered.suggestedPrompts}
                  selected={suggestions}
                  onToggle={(option) => pick(() => setSuggestions(toggled(suggestions, option)))}
                  testIDPrefix="test-auto-fill-v2-refine"
                />
              </View>
            )}
            <View style={{ gap: spacing('x3') }}>
              <SectionHeader title={t('auto_fill_v2_tone')} />
              <ChipRow
                options={options(AUTO_FILL_V2_TONE_OPTION_KEYS)}
                selected={[tone]}
                onToggle={(option) => pick(() => setTone(option === tone ? '' : option))}
                testIDPrefix="test-auto-fill-v2-tone"
              />
            </View>
            <View style={{ gap: spacing('x3') }}>
              <SectionHeader title={t('auto_fill_v2_format')} />
              <ChipRow
                options={options(AUTO_FILL_V2_CONTENT_FORMAT_OPTION_KEYS)}
                selected={[format]}
                onToggle={(option) => pick(() => setFormat(option === format ? '' : option))}
                testIDPrefix="test-auto-fill-v2-format"
              />
            </View>
            <View style={{ gap: spacing('x3') }}>
              <SectionHeader
                title={t('auto_fill_v2_hints')}
                description={t('auto_fill_v2_hints_description')}
              />
              <ChipRow
                options={options(AUTO_FILL_V2_ADDITIONAL_HINT_OPTION_KEYS)}
                selected={hints}
                onToggle={(option) => pick(() => setHints(toggled(hints, option)))}
                testIDPrefix="test-auto-fill-v2-hint"
              />
              <TextField>
                <TextField.InputLayout>
                  <TextField.InputLayout.Input
                    multiline
                    value={hint}
                    onChangeText={setHint}
                    onBlur={endHint}
                    aria-label={t('auto_fill_v2_hints')}
                    placeholder={t('auto_fill_v2_hint_placeholder')}
                    testID="test-auto-fill-v2-hint-input"
                    style={styles.hint}
                  />
                </TextField.InputLayout>
              </TextField>
            </View>
          </View>
        </FormScrollView>
        <AutoFillV2LoadingOverlay />
      </TesselCustomModal.Body>
      <TesselCustomModal.Footer style={{ gap: spacing('x2') }}>
        {hasFailed && (
          <Text typography="caption/xs" color="text/error/primary" style={styles.centred}>
            {t('ai_generation_error')}
          </Text>
        )}
        <View style={styles.buttons}>
          <Button
            type={offered ? 'secondary' : 'primary'}
            disabled={isAutoFillDisabled}
            loading={isWriting}
            onPress={generate}
            testID="test-auto-fill-v2-generate-button"
            style={styles.button}
          >
            <Button.Text>
              {t(offered ? 'auto_fill_v2_generate_again' : 'auto_fill_v2_generate')}
            </Button.Text>
          </Button>
          {offered && (
            <Button
              disabled={isWriting}
              loading={application?.status === 'loading'}
              onPress={apply}
              testID="test-auto-fill-v2-apply-button"
              style={styles.button}
            >
              <Button.Text>{t('auto_fill_v2_apply')}</Button.Text>
            </Button>
          )}
        </View>
        {totalAttempts != null && (
          <Text typography="caption/xs" style={styles.centred}>
            {t('attempts_this_month', { remaining: attempts, total: totalAttempts })}
          </Text>
        )}
      </TesselCustomModal.Footer>
    </TesselCustomModal>
  );
}

/**
 * These constants can stand below the modal because they are read only when it renders, after the
 * whole module has run.
 */
const styles = StyleSheet.create({
  hint: { minHeight: 84 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
  centred: { textAlign: 'center' },
});

/**
 * Tone and format drop out of the prompt when empty, as do a list without hints and a blank typed
 * hint. The lines keep a fixed order, whatever was chosen first.
 */
interface Wishes {
  tone: string;
  format: string;
  /**
   * Joined into one line in the order they were chosen, unlike the suggestions, which take a line
   * each.
   */
  hints: readonly string[];
  /** What the service itself has suggested to ask for. */
  suggestions: readonly string[];
  /**
   * Kept as typed, spaces included, since it is also the value of the input; promptOf trims it.
   */
  hint: string;
}

/** What AI is asked for; empty when the agent has no wish. */
export const promptOf = ({ tone, format, hints, suggestions, hint }: Wishes) =>
  [
    tone && `Tone of voice: ${tone}.`,
    format && `Format: ${format}.`,
    hints.length > 0 && `Mention: ${hints.join(', ')}.`,
    ...suggestions,
    hint.trim(),
  ]
    .filter(Boolean)
    .join('\n');

/** Names options that the agent may leave out. */
function SectionHeader({ title, description }: { title: string; description?: string }) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  // The mark for optional sections is always there, the description only where one is given.
  return (
    <View style={{ gap: spacing('x1') }}>
      <View style={[sectionHeaderStyles.row, { gap: spacing('x1') }]}>
        <Text typography="label/m">{title}</Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {t('auto_fill_v2_optional')}
        </Text>
      </View>
      {description && (
        <Text typography="caption/xs" color="text/active/secondary">
          {description}
        </Text>
      )}
    </View>
  );
}

const sectionHeaderStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
});

/** Tells what AI is about while it writes. */
const AutoFillV2LoadingOverlay = () =>
  useAtomValue(generateAutoFillV2ResultAtom)?.status === 'loading' ? <Messages /> : null;

/** One after the other; the last one stays. */
function Messages() {
  const t = useStepTexts();
  // Starts at 0 for each generation, because the overlay unmounts this component as soon as the
  // result is no longer loading.
  const [place, setPlace] = useState(0);
  const last = AUTO_FILL_V2_LOADING_MESSAGE_KEYS.length - 1;
  // Math.min keeps the place from running past the last message however long the writing takes.
  // The cleanup clears the interval, so none goes on after the overlay has gone.
  useEffect(() => {
    const timer = setInterval(
      () => setPlace((current) => Math.min(current + 1, last)),
      AUTO_FILL_V2_LOADING_MESSAGE_ROTATION_MS,
    );
    return () => clearInterval(timer);
  }, [last]);
  return <LoaderLayer text={t(AUTO_FILL_V2_LOADING_MESSAGE_KEYS[place] ?? '')} />;
}
