import { useTranslate } from '@core/i18n';
import { useIsLate } from '@core/lifecycle';
import { useLabels } from '@tessel/labels';
import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { Fragment } from 'react';
import { Marketplace } from '../../../data/listings-wrapper/codes';
import { TesselCompactModal } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { useLeave } from '../outcome/useFollowUp';
import { listingActionDetailsAtom } from '../posting/listingActionDetailsAtom';
import { useAmount, useTotal } from '../useAmount';

interface Props {
  isVisible: boolean;
  /** Holds the agent here until it is known what came of it, or has taken long. */
  isPosting: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** Has the agent agree to the price before anything is posted. */
export function ConfirmPostingModal({ isVisible, isPosting, onConfirm, onClose }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { actionName } = useAtomValue(listingActionDetailsAtom);
  const { leave: leaveLabel } = useLabels();
  const leave = useLeave();
  const isLate = useIsLate(isPosting);

  function close() {
    if (isPosting && !isLate) return;
    onClose();
    // Not back into the steps: the wizard closes behind a posted listing.
    if (isPosting) leave();
  }

  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t(`preview_confirm_title_${actionName}`)}
      onClose={close}
      dataAutomationId="confirm-posting"
    >
      <TesselCompactModal.Body>
        {isLate ? (
          <Text typography="body/s" role="alert">
            {t('preview_late')}
          </Text>
        ) : (
          <ConfirmationText />
        )}
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer
        id="confirm-posting-footer"
        primaryLabel={t(`preview_action_${actionName}`)}
        onPressPrimary={onConfirm}
        isPrimaryLoading={isPosting}
        secondaryLabel={isLate ? leaveLabel : t('cancel')}
        onPressSecondary={close}
        isSecondaryDisabled={isPosting && !isLate}
      />
    </TesselCompactModal>
  );
}

function ConfirmationText() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const amountOf = useAmount();
  const { charges, finalCharge, isTotavoCreditSelected } = useAtomValue(listingActionDetailsAtom);
  const total = useTotal(charges);
  if (isTotavoCreditSelected) {
    const message = 'preview_confirm_posting_message_totavo_credit';
    const cost = amountOf(finalCharge, 'totavo_credits');
    return <Text typography="body/s">{t(message, { cost })}</Text>;
  }
  if (charges.length === 0)
    return <Text typography="body/s">{t('preview_confirm_no_charge')}</Text>;
  return (
    <Text typography="body/s">
      {t('preview_confirm_posting_message')}
      {charges.map(({ brand, totalCost, creditTypeKey }, index) => (
        <Fragment key={brand}>
          {index > 0 && ` ${t('and')}`}
          {` ${t(brand === Marketplace.Vd ? 'vandelo' : 'orlenta')} `}
          {`${t(index > 0 ? 'using' : 'for_price')} `}
          <Text typography="label/m">{amountOf(totalCost, creditTypeKey)}</Text>
        </Fragment>
      ))}
      {'?'}
      {total && ` ${t('credits_in_all', { amount: total })}.`}
    </Text>
  );
}
