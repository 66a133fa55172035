import { useTranslate } from '@core/i18n';
import { BadgeSmall } from '@tessel/badge';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { View } from 'react-native';
import { ListingStatus } from '../../../data/listings-wrapper/codes';
import { CheckboxCard } from '../../../kit/cards/CheckboxCard';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { isPaidInTotavoCreditAtom } from '../offerings/effectiveSelectedPlatformsAtom';
import type { PlatformPostingOption } from '../offerings/platformOptionOf';
import { selectedPlatformsAtom } from '../offerings/selectedPlatformsAtom';
import { packageNameAtom } from '../packageNameAtom';
import { chargedPortalsAtom } from '../posting/offeringsReviewDetailsAtom';
import { useAmount } from '../useAmount';

const notApplicable = 'platform_posting_not_applicable';

/** A portal to tick, with what it costs and what stands against it. */
export function PlatformOption({ option }: { option: PlatformPostingOption }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const amountOf = useAmount();
  const packageName = useAtomValue(packageNameAtom);
  const [selection, select] = useAtom(selectedPlatformsAtom);
  const { id, error, descriptionIcon: CreditIcon } = option;
  const charged = useAtomValue(chargedPortalsAtom).find((portal) => portal.id === id);
  // Nobody pays for a portal on which the listing stands already, unless it is reposted there.
  const cost =
    charged || option.listingStatusCode !== ListingStatus.Draft
      ? charged?.cost
      : option.productCost;
  // One balance for all portals leaves nothing to choose.
  const isForAll = useAtomValue(isPaidInTotavoCreditAtom);
  const isApplicable = error !== notApplicable;
  const badge = isApplicable
    ? option.badge
    : ({ textKey: notApplicable, type: 'secondary' } as const);

  const toggle = () =>
    select((chosen) =>
      chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id],
    );

  return (
    <View style={{ gap: spacing('x1') }}>
      <CheckboxCard
        aria-label={t(option.titleKey)}
        testID={`test-platform-${id}`}
        checked={isForAll ? !error : selection.includes(id)}
        disabled={option.isDisabled || isForAll}
        onCheckedChange={toggle}
      >
        <CheckboxCard.Image icon={option.logo} bgColor={option.iconColor} />
        <CheckboxCard.Info>
          <CheckboxCard.Info.Title>{t(option.titleKey)}</CheckboxCard.Info.Title>
          {cost && isApplicable && !option.isActive ? (
            <CheckboxCard.Info.Description>
              <CreditIcon width={16} height={16} />
              <Text typography="body/s">{amountOf(cost, option.creditTypeKey)}</Text>
            </CheckboxCard.Info.Description>
          ) : null}
          {badge && (
            <CheckboxCard.Info.Badge>
              <BadgeSmall type={badge.type} color={option.badge?.color}>
                <BadgeSmall.Text>{t(badge.textKey)}</BadgeSmall.Text>
              </BadgeSmall>
            </CheckboxCard.Info.Badge>
          )}
        </CheckboxCard.Info>
      </CheckboxCard>
      {error && isApplicable && (
        <Text typography="body/xs" color="text/error/primary">
          {t(error, { packageName })}
        </Text>
      )}
    </View>
  );
}
