import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { APEXA_AGENT_ACCOUNT_MANAGER, MAIN_MODALS } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { budgetLimits, withBudget } from '@vd/domain/campaigns/campaignConfig';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { MessageBox } from '@vd/kit/MessageBox';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { DiscreteSlider } from '../discrete-slider/DiscreteSlider';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';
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
  const { budgetValue, dailyAppearanceSearch: value } = campaign;
  const [least, most] = budgetLimits(campaign, isPaidByAdCredits);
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
        label={text('')}
        values={[budgetValue]}
        min={least}
        max={most}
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

const crest = {
  wallet: 'crest',
  suffix: '',
  balance: 'cqBalance',
  title: 'insufficient_crest_credits',
  amount: 'apexa_agent.crest_credits',
  descriptionId: 'budget-slider-insufficient-crest-credit-info-description',
} as const;

const ad = {
  wallet: 'ad',
  suffix: '.ac',
  balance: 'acBalance',
  title: 'insufficient_ad_credits',
  amount: 'apexa_agent.ad_credits',
  descriptionId: 'budget-slider-insufficient-ad-credit-info-description.ac',
} as const;

/** Says what a day of the campaign costs more than the agent has, and who can help. */
const LackOfCredits = observer(() => {
  const store = useStore();
  const { budgetValue } = promotedListingServiceOf(store).selectedCampaignConfig;
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const credits = isPaidByAdCredits ? ad : crest;
  const { text } = useTheme();
  const { formatMessage } = useLocalize();

  const balance = store.balanceCredit[credits.wallet]?.amount ?? 0;
  const counted = (key: string, amount: number, name: string) =>
    formatMessage({ id: localeSingularOrMultiple(key, amount) }, { [name]: amount });
  const owned = counted(
    `promote_listing.edit.campaign.budget.error.description${credits.suffix}`,
    balance,
    credits.balance,
  );

  return (
    <MessageBox
      testId="budget-slider-insufficient-crest-credit-info"
      iconName={IconDeskora.icons.WarningOutlined}
      title={formatMessage({ id: credits.title })}
      description={
        <Text
          id={credits.descriptionId}
          type={Text.types.BodyRegular3}
          isParsedText
          parsedTextProps={{ parse: [boldMarkup(text.bodyBold3)] }}
        >
          {`${owned} <b>${counted(credits.amount, budgetValue, 'amount')}</b>.`}
        </Text>
      }
      actionText={formatMessage({ id: 'contact_account_manager' })}
      onPress={() =>
        NavigationService.navigate(MAIN_MODALS, {
          screen: APEXA_AGENT_ACCOUNT_MANAGER,
          params: {
            contactDescription: formatMessage({
              id: `promote_listing.contact.account.manager.desc${credits.suffix}`,
            }),
          },
        })
      }
    />
  );
});
LackOfCredits.displayName = 'LackOfCredits';
