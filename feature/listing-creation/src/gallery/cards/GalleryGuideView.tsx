import { useTranslate } from '@core/i18n';
import { RoundButton } from '@tessel/button';
import { GuideBookOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

/** Stands above the upload cards, and leads to the photo guide. */
export function GalleryGuideView({ onGuideBtnPress }: { onGuideBtnPress: () => void }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      style={[styles.bar, { padding: spacing('x4'), gap: spacing('x4') }]}
    >
      <View style={styles.texts}>
        <Text typography="label/m">{t('upload_media_cards_heading')}</Text>
        <Text typography="body/xs">{t('upload_media_cards_sub_heading')}</Text>
      </View>
      <RoundButton
        small
        type="secondary"
        testID="test-gallery-guide-button"
        aria-label={t('media_guide')}
        onPress={onGuideBtnPress}
      >
        <GuideBookOutline />
      </RoundButton>
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
