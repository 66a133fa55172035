import { DiscreteSlider } from '@vd/kit/discrete-slider';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { withBudget } from '../model';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';
import { LackOfCredits } from './LackOfCredits';
import { type SettingProps, SettingSection } from './SettingSection';

interface Props extends SettingProps {
  /** The agent cannot pay a day of the campaign. */
  displayInsufficientCqError: boolean;
}

/** Lets an agent choose what a day of the campaign may cost. */
export const BudgetSlider = observer(({ displayInsufficientCqError, ...section }: Props) => {
  const { selectedCampaignConfig: campaign, setCampaignConfig } = promotedListingServiceOf(
    useStore(),
  );
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const { formatMessage } = useLocalize();
  const { budgetValue, minBudget, maxBudget, dailyAppearanceSearch: value } = campaign;
  const text = (id: string) =>
    formatMessage({ id: `promote_listing.edit.campaign.daily.budget${id}` }, { value });

  return (
    <SettingSection
      {...section}
      title={text('')}
      description={text(isPaidByAdCredits ? '.desc.ac' : '.desc')}
      faqId="daily-budget-faq"
    >
      <DiscreteSlider
        id="slider-daily-budget"
        values={[isPaidByAdCredits ? Math.round(budgetValue) : budgetValue]}
        min={minBudget}
        max={maxBudget}
        onValueChanged={(budget) =>
          setCampaignConfig(withBudget(campaign, budget, isPaidByAdCredits))
        }
        withLabelIcon
        displayStartEndLabel
      />
      {displayInsufficientCqError ? (
        <LackOfCredits />
      ) : (
        <Text type={Text.types.BodyRegular2}>
          <Text id="daily-appearance-search" type={Text.types.BodyBold2}>
            {text('.value')}
          </Text>{' '}
          {text('.value.desc')}
        </Text>
      )}
    </SettingSection>
  );
});
BudgetSlider.displayName = 'BudgetSlider';
