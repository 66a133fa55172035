import { tell } from '@core/notices';
import { ListingCreationNavigator } from '@feature/listing-creation/src';
import { referenceData } from '@orl/base/constants/referenceData';
import { t } from '@orl/base/texts/t';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { useUser } from '@orl/domain/session/useUser';
import { showDialog } from '@platform/dialogs';
import { encodeText, links } from '@platform/links';
import type { ComponentProps } from 'react';

interface Props {
  route: { params?: object };
}

/** The shared listing creation, told what the brand and the agent have. */
export function OrlListingCreationNavigator({ route }: Props) {
  const { featureToggle } = useUser().user ?? {};
  const { deskoraUrl } = useAppContext().urls;
  const params = {
    ...route.params,
    lcv2ProjectPhotosAppOrlEnabled: !!featureToggle?.isLcv2ProjectPhotosAppOrlEnabled,
    creditConversionUrl: `${deskoraUrl}/convert-ad-credits`,
  };
  return <ListingCreationNavigator route={{ params }} host={host} />;
}

/** What the wizard says once it has gone. Its question is how it went; the support team reads the answers. */
const host: ComponentProps<typeof ListingCreationNavigator>['host'] = {
  showAlert({ description, color, ctas = [], onClose }) {
    if (ctas.length === 0) return tell({ text: description, isFailure: color === 'red' });
    const answers = ctas.map(({ label, onClick }) => ({ text: label, onPress: onClick }));
    const refusal = { text: t('cancel'), onPress: onClose };
    showDialog({ title: description, buttons: [refusal, ...answers] });
  },
  openFeedbackForm(listingId) {
    const subject = encodeText(t('listing_feedback', { id: listingId }));
    links.open(`${referenceData.contacts.mailTo}?subject=${subject}`);
  },
};
