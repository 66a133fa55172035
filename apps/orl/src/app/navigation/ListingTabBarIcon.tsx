import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { t } from '@orl/base/texts/t';
import { IntroTooltipModal } from '@orl/kit/IntroTooltipModal';
import { placeTooltip } from '@orl/kit/placeTooltip';
import { RedDot } from '@orl/kit/RedDot';
import { NavigationContext } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListingsGlyph, type TabLook } from './TabIcons';

interface Props extends TabLook {
  showRedDot?: boolean;
  showTooltip?: boolean;
  onCloseTooltip?: () => void;
}

/** The icon of the listings, with what points out that their tab is new. */
export function ListingTabBarIcon({
  showRedDot = false,
  showTooltip = false,
  onCloseTooltip = () => {},
  ...look
}: Props) {
  const icon = useRef<View>(null);
  const [center, setCenter] = useState(0);
  const { left, arrow } = placeTooltip(center, useWindowDimensions().width);
  const { bottom } = useSafeAreaInsets();

  const measure = () => icon.current?.measureInWindow((x, _, width) => setCenter(x + width / 2));

  return (
    <View ref={icon} onLayout={measure}>
      {showRedDot && !look.focused && (
        <View style={styles.corner}>
          <RedDot />
        </View>
      )}
      <ListingsGlyph {...look} />
      {/* The tab bar draws both looks of an icon, one above the other. The tip shows while the tab's own
          screen is not open. */}
      {!look.focused && (
        <NavigationContext value={undefined}>
          <IntroTooltipModal
            asyncStorageKey={StringifyAsyncStorage.KEY.listingsV3OnboardingTooltip}
            isVisible={showTooltip}
            setVisibility={onCloseTooltip}
            title={t('listings_v3_onboarding_tooltip_title')}
            description={t('listings_v3_onboarding_tooltip_description')}
            handleDismissAction={onCloseTooltip}
            arrowPosition={{ left: arrow }}
            containerStyle={{ left, bottom: bottom + 65 }}
          />
        </NavigationContext>
      )}
    </View>
  );
}

// The dot finds its place in a button of 48 by 48.
const styles = StyleSheet.create({ corner: { position: 'absolute', top: -14, left: -4 } });
