import { BuildProfile } from '@core/env';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO } from '../../../data/media/limits';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { descriptionUIAtom } from '../../../draft/description/descriptionStep';
import { TesselCompactModal } from '../../../kit';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { DescriptionInput } from './DescriptionInput';

export function PrimaryDescription() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const [isNoteVisible, setNoteVisible] = useState(false);
  if (useAtomValue(activeBrandTabAtom).isCounterpartActive) return null;
  return (
    <>
      <DescriptionInput />
      <Button
        type="link"
        small
        onPress={() => setNoteVisible(true)}
        testID="test-ai-video-note-button"
        style={[styles.button, { marginTop: -spacing('x4'), marginBottom: spacing('x6') }]}
      >
        <Button.Text>{t('ai_video_note_title')}</Button.Text>
      </Button>
      <AIVideoNoteModal isVisible={isNoteVisible} toggle={setNoteVisible} />
      <Disclaimer />
    </>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', paddingHorizontal: 0 } });

interface AIVideoNoteModalProps {
  isVisible: boolean;
  toggle: (isVisible: boolean) => void;
}

/** Says what the description has to do with the video that AI makes of the photos. */
function AIVideoNoteModal({ isVisible, toggle }: AIVideoNoteModalProps) {
  const t = useStepTexts();
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t('ai_video_note_title')}
      onClose={() => toggle(false)}
    >
      <TesselCompactModal.Body>
        <Text typography="body/s">
          {t('ai_video_note_description', { characters: MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO })}
        </Text>
      </TesselCompactModal.Body>
    </TesselCompactModal>
  );
}

/** Tells that the texts are rewritten for the other portal. */
function Disclaimer() {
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

export function SecondaryDescription() {
  const { isCounterpartActive } = useAtomValue(activeBrandTabAtom);
  const { isSecondaryDescriptionVisible } = useAtomValue(descriptionUIAtom);
  if (!isSecondaryDescriptionVisible && !isCounterpartActive) return null;
  return <DescriptionInput isPrimary={false} isRequired={isCounterpartActive} />;
}
