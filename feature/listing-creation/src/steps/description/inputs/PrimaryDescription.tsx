import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { activeBrandTabAtom } from '../../../fields/description/brandTabs';
import { useStepTexts } from '../../fields/useStepTexts';
import { AIVideoNoteModal } from './AIVideoNoteModal';
import { DescriptionInput } from './DescriptionInput';
import { Disclaimer } from './Disclaimer';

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
