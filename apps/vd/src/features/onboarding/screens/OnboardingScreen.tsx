import { Button } from '@vd/kit/button';
import { IconDeskora } from '@vd/kit/icon-font';
import { PageIndicator } from '@vd/kit/page-indicator';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { openMainScreens } from '@vd/shell/navigation/openMainScreens';
import { useTheme } from '@vd/shell/theme';
import { useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { onboardingSlides } from '../slides';

/** Introduces the app once, after the first login. */
export function OnboardingScreen() {
  const store = useStore();
  const { base, onboarding } = useTheme();
  const { formatMessage } = useLocalize();
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const isLast = page === onboardingSlides.length - 1;

  const finish = () => {
    store.appState.isNewInstall = false;
    openMainScreens(store);
  };
  const goOn = () => {
    if (isLast) finish();
    else strip.current?.scrollTo({ x: (page + 1) * width });
  };

  return (
    <SafeAreaView style={base.container}>
      <Button
        type={Button.types.Textonly}
        style={onboarding.skip}
        title={{ name: formatMessage({ id: 'common.skip' }) }}
        onPress={finish}
      />
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {onboardingSlides.map(({ id, icon, title, description }) => (
          <View key={id} style={[onboarding.slide, { width }]}>
            <View style={onboarding.picture}>
              <IconDeskora name={icon} style={onboarding.icon} />
            </View>
            <Text type="h1" style={onboarding.text}>
              {formatMessage({ id: title })}
            </Text>
            <Text type="bodyRegular1" style={onboarding.text}>
              {formatMessage({ id: description })}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={onboarding.footer}>
        <PageIndicator pages={onboardingSlides.length} progress={page} />
        <Button
          id="onboarding-next"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: onboardingSlides[page]?.cta ?? 'common.next' }) }}
          onPress={goOn}
        />
      </View>
    </SafeAreaView>
  );
}
