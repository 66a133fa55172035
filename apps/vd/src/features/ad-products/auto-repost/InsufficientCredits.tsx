import { Config } from '@core/env';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { isInAppPurchaseEnabled } from '@vd/base/utilities/isInAppPurchaseEnabled';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { WarningBulk } from '@vd/kit/WarningBulk';
import { observer } from 'mobx-react-lite';

/** Says that a plan costs more than the agent has, and leads to more. */
export const InsufficientCredits = observer(({ id }: { id: string }) => {
  const { profile } = useStore();
  const { formatMessage } = useLocalize();
  const { code } = profile.profileData.webUser?.accountRule ?? {};
  return (
    <>
      <WarningBulk
        id={id}
        title={formatMessage({ id: 'auto_repost.insufficient_credits_title' })}
        description={formatMessage({ id: 'auto_repost.insufficient_credits_description' })}
      />
      {isInAppPurchaseEnabled(code, Config.COUNTRY) && (
        <Button
          id="auto-repost-top-up-cta"
          type={Button.types.Textonly}
          title={{ name: formatMessage({ id: 'ad_product.top_up' }) }}
          onPress={() => NavigationService.navigate(BUY_AD_CREDITS)}
        />
      )}
    </>
  );
});
InsufficientCredits.displayName = 'InsufficientCredits';
