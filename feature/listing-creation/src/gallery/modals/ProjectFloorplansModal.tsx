import { useTranslate } from '@core/i18n';
import type { ListingImage } from '@core/local-database';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill, CircleOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { Image, TesselCustomModal } from '../../widgets';
import type { MediaId } from '../actions/mediaUseCases';

interface Props {
  floorplans: readonly ListingImage[];
  /** Those that the listing shows now. */
  picked: readonly ListingImage[];
  onConfirm: (ids: MediaId[]) => void;
  onClose: () => void;
}

/** The floor plans of the project, from which the agent takes some into the listing. */
export function ProjectFloorplansModal({ floorplans, picked, onConfirm, onClose }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const [ids, setIds] = useState(picked.map(({ id }) => id));
  const toggle = (id: MediaId) =>
    setIds(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);
  return (
    <TesselCustomModal visible onRequestClose={onClose} dataAutomationId="project-floorplans">
      <TesselCustomModal.Header title={t('project_floorplans_heading')} onClose={onClose} />
      <TesselCustomModal.Body>
        <ScrollView
          contentContainerStyle={[styles.grid, { gap: spacing('x3'), padding: spacing('x4') }]}
        >
          {floorplans.map(({ id, caption, V350 }) => {
            const isPicked = ids.includes(id);
            return (
              <Surface.Pressable
                key={id}
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isPicked }}
                aria-label={caption ?? undefined}
                testID={`test-project-floorplan-${id}`}
                borderRadius="medium"
                borderWidth={isPicked ? 2 : 1}
                borderColor={isPicked ? 'border/active/tertiary' : 'border/active/secondary'}
                onPress={() => toggle(id)}
                style={[styles.tile, { gap: spacing('x2'), padding: spacing('x2') }]}
              >
                <Image source={V350} contentFit="contain" style={styles.picture} />
                <View style={[styles.caption, { gap: spacing('x1') }]}>
                  <Icon
                    icon={
                      isPicked ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : CircleOutline
                    }
                    color={isPicked ? 'icon/success/primary' : 'icon/active/primary'}
                    width={20}
                    height={20}
                  />
                  <Text typography="body/xs" numberOfLines={1} style={styles.text}>
                    {caption}
                  </Text>
                </View>
              </Surface.Pressable>
            );
          })}
        </ScrollView>
      </TesselCustomModal.Body>
      <TesselCustomModal.Footer>
        <Button
          testID="test-project-floorplans-confirm"
          onPress={() => {
            onClose();
            onConfirm(ids);
          }}
        >
          <Button.Text>{t('project_floorplans_save')}</Button.Text>
        </Button>
      </TesselCustomModal.Footer>
    </TesselCustomModal>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { flexBasis: '45%', flexGrow: 1 },
  picture: { width: '100%', height: 140 },
  caption: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
