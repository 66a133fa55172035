import { useTranslate } from '@core/i18n';
import { TextField } from '@tessel/text-field';
import { useState } from 'react';
import { TesselCompactModal } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';

export interface TextModalProps {
  headline: string;
  label: string;
  /** What the field holds at first. */
  text?: string;
  maxLength: number;
  action: string;
  onSubmit: (text: string) => void;
  onClose: () => void;
}

/** Asks the agent for a text, such as the caption of a photo. */
export function TextModal({
  headline,
  label,
  text: firstText = '',
  maxLength,
  action,
  onSubmit,
  onClose,
}: TextModalProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const [text, setText] = useState(firstText);
  return (
    <TesselCompactModal isVisible headline={headline} onClose={onClose} dataAutomationId="text">
      <TesselCompactModal.Body>
        <TextField maxLength={maxLength} currentLength={text.length}>
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
          </TextField.TitleLayout>
          <TextField.InputLayout>
            <TextField.InputLayout.Input autoFocus value={text} onChangeText={setText} />
          </TextField.InputLayout>
          <TextField.HelperLayout>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer
        id="text-footer"
        primaryLabel={action}
        isPrimaryDisabled={text.trim() === firstText.trim()}
        onPressPrimary={() => {
          onClose();
          onSubmit(text.trim());
        }}
        secondaryLabel={t('cancel')}
        onPressSecondary={onClose}
      />
    </TesselCompactModal>
  );
}
