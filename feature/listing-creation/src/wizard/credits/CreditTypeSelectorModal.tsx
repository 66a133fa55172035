import { marketOf } from '@core/env';
import { formatNumber } from '@core/i18n/format';
import { useNavigation } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { creditConversionUrlParamAtom } from '../../base/parameterAtoms';
import { Screen } from '../../base/Screen';
import { CurrencyTypeCode, Marketplace } from '../../data/listings-wrapper/codes';
import { tvpAnalyticsAction } from '../../draft/analytics';
import { creditBalanceAtom, getCreditBalanceRemaining } from '../../draft/creditBalance';
import { currentScreenAtom } from '../../draft/flowAtoms';
import { selectedCreditTypeAtom } from '../../draft/selectedCreditTypeAtom';
import { buildProfileAtom } from '../../draft/state';
import { TesselCompactModal } from '../../kit';
import { useStepTexts } from '../../kit/fields/useStepTexts';
import { listingCreationAlertAtom } from '../../kit/frame/listingCreationAlertAtom';
import { type Step, stepsAtom } from '../stepsAtom';
import { CreditTypeValue } from './constants';
import { headsUps, isHeadsUpShownAtom } from './headsUps';
import { CreditNavigationPage, navigateToCreditPage } from './navigateToCreditPage';
import { useCreditTracker } from './useCreditTracker';

interface Props {
  isVisible: boolean;
  toggle: (isVisible: boolean) => void;
}

const { AdCredit, TotavoCredit } = CurrencyTypeCode;

/** Shows what the agent can spend, and with which credits the listing is to be posted. */
export function CreditTypeSelectorModal({ isVisible, toggle }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const store = useStore();
  const [creditType, setCreditType] = useAtom(selectedCreditTypeAtom);
  const [isAsking, setAsking] = useState(false);
  const track = useCreditTracker();

  function close() {
    setAsking(false);
    toggle(false);
  }

  function change(chosen: CurrencyTypeCode) {
    track(tvpAnalyticsAction.clickChangeCreditType, { credit_type: chosen });
    setCreditType(chosen);
    close();
  }

  /** Names the step that stands in the way. */
  function alert({ screen, title }: Step, description: string) {
    store.set(listingCreationAlertAtom, {
      isVisible: true,
      title: t('switch_unavailable'),
      description: t(description, { step: t(title) }),
      step: screen,
      color: 'orange',
    });
  }

  function choose(value: CreditTypeValue) {
    const chosen = value === CreditTypeValue.Universal ? TotavoCredit : AdCredit;
    if (chosen === creditType) return;

    const steps = store.get(stepsAtom);
    const here = steps.findIndex(({ screen }) => screen === store.get(currentScreenAtom));
    const posting = steps.find(({ screen }) => screen === Screen.PlatformPosting);
    // The costs that the preview shows were chosen one step before.
    if (posting && store.get(currentScreenAtom) === Screen.Preview) {
      alert(posting, 'switch_unavailable_ac');
      close();
    } else if (chosen === AdCredit) {
      change(AdCredit);
      // What is still ahead of the agent is not wrong.
      const incomplete = steps.find(
        ({ validationResult }, step) => validationResult && step < here,
      );
      if (incomplete) alert(incomplete, 'missing_required_fields_description');
    } else if (headsUps.areEnough() || store.get(isHeadsUpShownAtom)) {
      change(TotavoCredit);
    } else {
      headsUps.count();
      store.set(isHeadsUpShownAtom, true);
      setAsking(true);
    }
  }

  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t(isAsking ? 'credit_heads_up_title' : 'credit_selector_title')}
      onClose={close}
    >
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        {isAsking ? (
          <>
            <Text typography="body/s">{t('credit_heads_up_description')}</Text>
            <Button onPress={() => change(TotavoCredit)} testID="test-credit-heads-up-confirm">
              <Button.Text>{t('credit_heads_up_confirm')}</Button.Text>
            </Button>
            <Button type="secondary" onPress={() => setAsking(false)}>
              <Button.Text>{t('credit_heads_up_cancel')}</Button.Text>
            </Button>
          </>
        ) : (
          <>
            <Choice
              value={creditType === TotavoCredit ? CreditTypeValue.Universal : CreditTypeValue.Ad}
              onChoose={choose}
            />
            <CreditPages onLeave={close} />
          </>
        )}
      </TesselCompactModal.Body>
    </TesselCompactModal>
  );
}

function Choice({
  value,
  onChoose,
}: {
  value: CreditTypeValue;
  onChoose: (value: CreditTypeValue) => void;
}) {
  const t = useStepTexts();
  const balance = useAtomValue(creditBalanceAtom);
  const amountOf = (creditType: CurrencyTypeCode, brand?: Marketplace) =>
    formatNumber(getCreditBalanceRemaining(balance, creditType, brand)) || '-';
  const hasBothPortals = marketOf(useAtomValue(buildProfileAtom)) === 'my';
  const options = [
    {
      type: CreditTypeValue.Universal,
      label: 'credit_type_totavo',
      balance: amountOf(TotavoCredit),
    },
    {
      type: CreditTypeValue.Ad,
      label: 'credit_type_ad',
      balance: hasBothPortals
        ? t('credit_balance_ad', {
            vandelo: amountOf(AdCredit, Marketplace.Vd),
            orlenta: amountOf(AdCredit, Marketplace.Orl),
          })
        : amountOf(AdCredit, Marketplace.Vd),
    },
  ];
  return (
    <RadioGroup value={value} onValueChange={onChoose}>
      {options.map(({ type, label, balance: amount }) => (
        <RadioGroup.Radio key={type} value={type} testID={`test-credit-type-${type}`}>
          <View>
            <RadioGroup.Radio.Label>{t(label)}</RadioGroup.Radio.Label>
            <RadioGroup.Radio.SecondaryText>{amount}</RadioGroup.Radio.SecondaryText>
          </View>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
  );
}

/** Where the agent gets more credits. */
function CreditPages({ onLeave }: { onLeave: () => void }) {
  const t = useStepTexts();
  const navigation = useNavigation<Parameters<typeof navigateToCreditPage>[0]>();
  const conversionUrl = useAtomValue(creditConversionUrlParamAtom);
  const track = useCreditTracker();

  function open(page: CreditNavigationPage, label: string) {
    track(label);
    onLeave();
    navigateToCreditPage(navigation, page, undefined, conversionUrl);
  }

  const { TopUpTotavoCredit, CreditConversion } = CreditNavigationPage;
  return (
    <>
      <Button
        type="secondary"
        onPress={() => open(TopUpTotavoCredit, tvpAnalyticsAction.clickTopupTc)}
      >
        <Button.Text>{t('credit_top_up')}</Button.Text>
      </Button>
      <Button
        type="secondary"
        onPress={() => open(CreditConversion, tvpAnalyticsAction.clickConvertTc)}
      >
        <Button.Text>{t('credit_convert')}</Button.Text>
      </Button>
    </>
  );
}
