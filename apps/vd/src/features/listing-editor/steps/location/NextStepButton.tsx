import { forgetFailure, showFailure } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { EDIT_LISTING_DETAILS } from '@vd/base/navigation/routes';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { observer } from 'mobx-react-lite';
import { editListingOf } from '../../stores/editListingOf';

export interface StepNavigation {
  isFocused(): boolean;
  navigate(route: string, params?: object): void;
}

/** Leads on to the details, once the place is complete. */
export const NextStepButton = observer(
  ({ navigation, isLoading }: { navigation: StepNavigation; isLoading?: boolean }) => {
    const editor = editListingOf(useStore());
    const { formatMessage } = useLocalize();

    const goOn = () => {
      forgetFailure();
      if (editor.validateCurrentScreen()) {
        void editor.moveToNextScreen(() => navigation.navigate(EDIT_LISTING_DETAILS));
      } else {
        showFailure(formatMessage({ id: 'edit_listing.fix_errors' }));
      }
    };
    return (
      <Button
        id="next-add-details-cta"
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: 'edit_listings.next_details' }) }}
        isLoading={isLoading}
        onPress={goOn}
      />
    );
  },
);
NextStepButton.displayName = 'NextStepButton';
