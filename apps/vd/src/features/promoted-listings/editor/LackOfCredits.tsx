import { IconDeskora } from '@vd/kit/icon-font';
import { MessageBox } from '@vd/kit/message-box';
import { boldMarkup, Text } from '@vd/kit/text';
import { APEXA_AGENT_ACCOUNT_MANAGER, MAIN_MODALS } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { useTheme } from '@vd/shell/theme';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';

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
export const LackOfCredits = observer(() => {
  const store = useStore();
  const { budgetValue } = promotedListingServiceOf(store).selectedCampaignConfig;
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const credits = isPaidByAdCredits ? ad : crest;
  const { text } = useTheme();
  const { formatMessage } = useLocalize();

  const balance = store.balanceCredit[credits.wallet]?.amount ?? 0;
  const budget = isPaidByAdCredits ? Math.round(budgetValue) : budgetValue;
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
          {`${owned} <b>${counted(credits.amount, budget, 'amount')}</b>.`}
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
