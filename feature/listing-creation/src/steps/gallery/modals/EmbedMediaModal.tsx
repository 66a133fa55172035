import { useTranslate } from '@core/i18n';
import { Newest } from '@core/lifecycle';
import { succeededOr } from '@core/result';
import { TextField } from '@tessel/text-field';
import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { TesselCompactModal } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { validateLinkedMediaActionAtom } from '../actions/lookups';
import { embedCodeOf } from '../media/embeds';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** Takes the embed code of a video or tour that listings can show. */
  onAdd: (embeddedHtml: string) => void;
}

export const EmbedMediaModal = ({ isVisible, ...props }: Props) =>
  isVisible ? <EmbedMediaForm {...props} /> : null;

function EmbedMediaForm({ onClose, onAdd }: Omit<Props, 'isVisible'>) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const validate = useSetAtom(validateLinkedMediaActionAtom);
  const [text, setText] = useState('');
  const [state, setState] = useState<'idle' | 'checking' | 'invalid' | 'failed'>('idle');
  // Who closes the modal or types on no longer wants what is being checked.
  const [checks] = useState(() => new Newest());
  useEffect(() => () => checks.forget(), [checks]);

  async function add() {
    const html = embedCodeOf(text);
    if (!html) return setState('invalid');
    const isNewest = checks.begin();
    setState('checking');
    const outcome = await validate(html);
    if (!isNewest()) return;
    if (outcome.status === 'failure') return setState('failed');
    if (!succeededOr(outcome, undefined)?.isValid) return setState('invalid');
    onAdd(html);
  }

  const hints = { invalid: 'embed_media_invalid', failed: 'embed_media_failed' };
  const hint = state === 'invalid' || state === 'failed' ? hints[state] : 'embed_media_help';
  return (
    <TesselCompactModal
      isVisible
      headline={t('embed_media_heading')}
      onClose={onClose}
      dataAutomationId="embed-media"
    >
      <TesselCompactModal.Body>
        <TextField error={state === 'invalid' || state === 'failed'}>
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title>{t('embed_media_label')}</TextField.TitleLayout.Title>
          </TextField.TitleLayout>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              autoFocus
              autoCapitalize="none"
              autoCorrect={false}
              placeholder="https://"
              value={text}
              onChangeText={(typed) => {
                checks.forget();
                setText(typed);
                setState('idle');
              }}
            />
          </TextField.InputLayout>
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText>{t(hint)}</TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        </TextField>
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer
        id="embed-media-footer"
        primaryLabel={t('embed_media_add')}
        isPrimaryLoading={state === 'checking'}
        isPrimaryDisabled={text.trim() === ''}
        onPressPrimary={add}
        secondaryLabel={t('cancel')}
        onPressSecondary={onClose}
      />
    </TesselCompactModal>
  );
}
