import { useTranslate } from '@core/i18n';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { BoldParsedText, Image, listingCreationImages, TesselCompactModal } from '../../widgets';

const tips = ['light', 'level', 'tidy', 'clean'];

/** Tells the agent how to take photos that sell, and that are not suspended. */
export function MediaGuideModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t('media_guide_heading')}
      onClose={onClose}
      dataAutomationId="media-guide"
    >
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        <Image
          source={listingCreationImages.photoGuideLCV3}
          contentFit="contain"
          style={styles.picture}
        />
        {tips.map((tip) => (
          <BoldParsedText key={tip} typography="body/s" dataAutomationId={`media-guide-${tip}`}>
            {t(`media_guide_${tip}`)}
          </BoldParsedText>
        ))}
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer primaryLabel={t('media_guide_close')} onPressPrimary={onClose} />
    </TesselCompactModal>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 328 / 152 } });
