/*
 * Draws a compact modal with one button for each way of adding media, with an icon and, where
 * there is one, a hint below. The parent holds all the state: it says through shouldShow whether
 * the modal is visible, and hands in the buttons with texts that are already translated.
 */
import { useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { TesselCompactModal } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';

export interface UploadMediaCta {
  /**
   * Also the React key of the entry, so two entries of one modal must not share a text.
   */
  text: string;
  icon: TesselIcon;
  /**
   * Pressing the button runs this and nothing else. The modal does not call onClose by itself, so
   * the callback has to close it or open what comes next.
   */
  onClick: () => void;
  isDisabled?: boolean;
  /** A hint below the button. */
  helperText?: string;
}

interface Props {
  shouldShow: boolean;
  onClose: () => void;
  callToActions: UploadMediaCta[];
  /**
   * Goes into the test ids together with the position: the second button of "x" is
   * "test-x-button-1".
   */
  id: string;
}

/** The ways to add media to a section. */
export function UploadMediaModal({ shouldShow, onClose, callToActions, id }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <TesselCompactModal
      isVisible={shouldShow}
      headline={t('upload_media_modal_heading')}
      onClose={onClose}
      dataAutomationId={id}
    >
      <TesselCompactModal.Body style={{ gap: spacing('x4') }}>
        {callToActions.map(({ text, icon: CtaIcon, onClick, isDisabled, helperText }, index) => (
          <View key={text} testID={`test-${id}-item-${index}`} style={{ gap: spacing('x1') }}>
            <Button
              type="secondary"
              testID={`test-${id}-button-${index}`}
              disabled={isDisabled}
              onPress={onClick}
            >
              <Button.Icon>
                <CtaIcon />
              </Button.Icon>
              <Button.Text>{text}</Button.Text>
            </Button>
            {helperText && (
              <Text typography="body/xs" style={styles.hint}>
                {helperText}
              </Text>
            )}
          </View>
        ))}
      </TesselCompactModal.Body>
    </TesselCompactModal>
  );
}

const styles = StyleSheet.create({ hint: { textAlign: 'center' } });
