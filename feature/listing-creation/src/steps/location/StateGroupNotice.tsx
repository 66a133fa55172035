import { Config } from '@core/env';
import { succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { copyText } from '@platform/clipboard';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { LoadAccountManagerUseCase } from '../../data/loading/LoadAccountManagerUseCase';
import { TesselCompactModal } from '../../kit';
import { useStepTexts } from '../../kit/fields/useStepTexts';
import { shouldShowNkvKvStateModalAtom } from './state/places';

const accountManagerAtom = atomWithResult((invoke) => invoke(LoadAccountManagerUseCase));

/** Tells an agent why a listing outside their group of states cannot be posted again. */
export function StateGroupNotice() {
  const t = useStepTexts();
  const isConcerned = useAtomValue(shouldShowNkvKvStateModalAtom);
  const [isClosed, setClosed] = useState(false);
  return (
    <TesselCompactModal
      isVisible={isConcerned && !isClosed}
      headline={t('location_state_group_title')}
      onClose={() => setClosed(true)}
    >
      <ContactCard />
    </TesselCompactModal>
  );
}

function ContactCard() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const manager = succeededOr(useAtomValue(accountManagerAtom), undefined);
  const [isCopied, setCopied] = useState(false);
  const { name, mobile = Config.SUPPORT_PHONE, email = Config.SUPPORT_EMAIL } = manager ?? {};
  const rows = [name, mobile, email].filter((row) => row !== undefined);

  return (
    <TesselCompactModal.Body style={{ gap: spacing('x4') }}>
      <Text typography="body/s">{t('location_state_group_notice')}</Text>
      <Surface
        borderWidth={1}
        borderRadius="medium"
        style={{ gap: spacing('x1'), padding: spacing('x4') }}
      >
        {rows.map((row) => (
          <Text key={row} typography={row === name ? 'label/m' : 'body/s'} selectable>
            {row}
          </Text>
        ))}
      </Surface>
      <Button
        type="secondary"
        onPress={async () => setCopied((await copyText(rows.join('\n'))) === true)}
      >
        <Button.Text>
          {t(isCopied ? 'location_state_group_copied' : 'location_state_group_copy')}
        </Button.Text>
      </Button>
    </TesselCompactModal.Body>
  );
}
