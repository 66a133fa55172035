import { Modal } from '@platform/modal';
import { ZoomView } from '@platform/zoom-view';
import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { CrossedLargeCloseOutline, Target2ZoomOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useProjectDetails } from '../details/useProjectDetails';

const texts = 'unit_insights.project_detail.project_detail_section.';
const fewest = 3;

export const ProjectDetailsSubSection = observer(({ isExpanded }: { isExpanded: boolean }) => {
  const { projectInfo, sitePlanUrl } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const sitePlan = formatMessage({ id: `${texts}site_plan` });
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text role="heading" typography="label/m">
        {formatMessage({ id: `${texts}title` })}
      </Text>
      {projectInfo
        .filter(({ label }) => label)
        .slice(0, isExpanded ? undefined : fewest)
        .map(({ icon, label }) => (
          <View key={label} style={[styles.line, { gap: spacing('x3') }]}>
            <Icon icon={icon} />
            <Text typography="body/s" style={styles.text}>
              {label}
            </Text>
          </View>
        ))}
      {isExpanded && !!sitePlanUrl && (
        <ImageViewer imageUrl={sitePlanUrl} alt={sitePlan} title={sitePlan} />
      )}
    </View>
  );
});
ProjectDetailsSubSection.displayName = 'ProjectDetailsSubSection';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});

interface ImageViewerProps {
  imageUrl: string;
  alt: string;
  title: string;
}

/** A picture that can be looked at closely. */
function ImageViewer({ imageUrl, alt, title }: ImageViewerProps) {
  const { formatMessage } = useLocalize();
  const { borderRadius, color, spacing } = useTessel();
  const { width, height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  return (
    <View style={[imageViewerStyles.inline, { gap: spacing('x8') }]}>
      <Pressable onPress={open} accessible={false}>
        <TesselImage
          src={imageUrl}
          alt={alt}
          aspectRatio="unset"
          objectFit="cover"
          style={{ height: width / 2, borderRadius: borderRadius('large') }}
        />
        <RoundButton
          small
          aria-label={formatMessage({ id: 'unit_insights.picture.enlarge' }, { title })}
          onPress={open}
          style={[
            imageViewerStyles.enlarge,
            {
              backgroundColor: color('fill/neutral/secondary'),
              borderColor: color('border/active/primary'),
            },
          ]}
        >
          <Target2ZoomOutline />
        </RoundButton>
      </Pressable>
      <Text typography="body/s" style={imageViewerStyles.title}>
        {title}
      </Text>
      <Modal visible={isOpen} animationType="fade" onRequestClose={close}>
        <GestureHandlerRootView
          style={[imageViewerStyles.screen, { backgroundColor: color('fill/static/secondary') }]}
        >
          <ZoomView>
            <TesselImage
              src={imageUrl}
              alt={alt}
              aspectRatio="unset"
              objectFit="contain"
              style={{ width, height }}
            />
          </ZoomView>
          <RoundButton
            small
            aria-label={formatMessage({ id: 'kit.close' })}
            onPress={close}
            style={[
              imageViewerStyles.close,
              {
                top: spacing('x14'),
                right: spacing('x4'),
                backgroundColor: color('fill/neutral/secondary'),
              },
            ]}
          >
            <CrossedLargeCloseOutline />
          </RoundButton>
        </GestureHandlerRootView>
      </Modal>
    </View>
  );
}

const imageViewerStyles = StyleSheet.create({
  inline: { width: '100%' },
  enlarge: { position: 'absolute', right: 8, bottom: -20, borderRadius: 999, borderWidth: 1 },
  title: { textAlign: 'center' },
  screen: { flex: 1, justifyContent: 'center' },
  close: { position: 'absolute', borderRadius: 999 },
});
