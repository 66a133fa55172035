import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { useDeepLink } from '@orl/base/links/DeepLinkContext';
import { TRENDWELL } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { useAppStates } from '@orl/domain/session/AppStateProvider';
import { isUserSignedUpAfterTWRelease } from '@orl/domain/session/isUserSignedUpAfterTWRelease';
import { useTrendwell } from '@orl/domain/session/TrendwellProvider';
import { useUser } from '@orl/domain/session/useUser';
import { IntroTooltipModal } from '@orl/kit/IntroTooltipModal';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BetaTag } from '../badges/BetaTag';
import { CountBadge } from '../badges/CountBadge';
import type { DrawerNavigation } from '../openOutside';
import { headRow } from './headRow';

const { trendwellOnboardingPopup } = StringifyAsyncStorage.KEY;

/** Between the entry and its introduction. */
const gap = 8;

/** The agent's watchlists, introduced once to those who knew the app before there were any. */
export function TrendwellDrawerItem({ navigation }: { navigation: DrawerNavigation }) {
  const { user } = useUser();
  const isEnabled = useFeatureToggle().featureFlag?.enableTrendwell;
  const isDrawerOpen = useDrawerStatus() === 'open';
  const { unreadNotificationsCount, fetchUnreadNotificationsCount } = useTrendwell();
  const { showTrendwellIntroPopup, setShowTrendwellIntroPopup } = useAppStates();
  const { updateRvxLink } = useDeepLink();
  /** Where the entry ends, which depends on what the agent has above it. */
  const [end, setEnd] = useState(0);

  useEffect(() => {
    if (isEnabled && isDrawerOpen) fetchUnreadNotificationsCount();
  }, [isEnabled, isDrawerOpen, fetchUnreadNotificationsCount]);

  if (!isEnabled) return null;

  /** Nothing happens when it cannot be remembered. */
  async function finishIntro(goOn?: () => void) {
    try {
      await StringifyAsyncStorage.setItem(trendwellOnboardingPopup, false);
    } catch {
      return;
    }
    goOn?.();
    setShowTrendwellIntroPopup(false);
  }

  const open = () =>
    finishIntro(() => {
      updateRvxLink(''); // the page of an earlier link is not what the agent asks for here
      navigation.navigate(TRENDWELL, {});
    });

  return (
    <>
      <Touchable
        onPress={open}
        onLayout={({ nativeEvent: { layout } }) => setEnd(layout.y + layout.height)}
        style={headRow}
      >
        <Icon iconName="binocular" style={styles.icon} />
        <Text style={styles.title}>{t('trendwell')}</Text>
        <CountBadge count={unreadNotificationsCount.unread} />
        <BetaTag />
      </Touchable>
      <IntroTooltipModal
        asyncStorageKey={trendwellOnboardingPopup}
        isVisible={isDrawerOpen && showTrendwellIntroPopup && !isUserSignedUpAfterTWRelease(user)}
        setVisibility={setShowTrendwellIntroPopup}
        title={t('trendwell_intro_popup_title')}
        description={t('trendwell_intro_popup_description')}
        actionTitle={t('trendwell_intro_popup_button_text')}
        handleActionPress={open}
        handleDismissAction={() => finishIntro()}
        arrowType="top"
        arrowPosition={{ right: '82%' }}
        containerStyle={{ left: 25, top: end + gap }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { fontSize: 24, color: Tones.ink },
  title: { ...Fonts.weight500_18, color: Tones.ink },
});
