import { useTranslate } from '@core/i18n';
import { Animation } from '@platform/animation';
import { Text } from '@tessel/text';
import { useAtom } from 'jotai';
import { StyleSheet } from 'react-native';
import { TesselCompactModal } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { shouldShowAutoTaggingModalAtom } from '../uploads/autoTagAtom';
import AutoTaggingIntroAnimation from './AutoTaggingIntroAnimation.json';

/** Introduces the captions that AI writes. */
export function AutoTaggingModal() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const [isVisible, setVisible] = useAtom(shouldShowAutoTaggingModalAtom);
  const close = () => setVisible(false);
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t('auto_tagging_heading')}
      onClose={close}
      dataAutomationId="auto-tagging"
    >
      <TesselCompactModal.Body>
        <Animation source={AutoTaggingIntroAnimation} autoPlay loop style={styles.animation} />
        <Text typography="body/s">{t('auto_tagging_message')}</Text>
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer primaryLabel={t('auto_tagging_close')} onPressPrimary={close} />
    </TesselCompactModal>
  );
}

const styles = StyleSheet.create({ animation: { width: '100%', aspectRatio: 4 / 3 } });
