import { useLocalize } from '@vd/base/locale/useLocalize';
import { useSlides } from '@vd/domain/carousel/Carousel';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useApexaAgentStyles } from '../styles';
import { ONBOARDINGS } from './ONBOARDINGS';

interface Props {
  onNextPress?: () => void;
  onBackPress?: () => void;
}

/** Asks whether the agent wants to know more of Apexa Agent. */
export const IntroPage = observer(({ onNextPress, onBackPress }: Props) => {
  const { apexaAgentOnboarding: styles } = useApexaAgentStyles();
  const { formatMessage } = useLocalize();
  const intro = useSlides(ONBOARDINGS).find(({ isIntroPage }) => isIntroPage);
  if (!intro) return null;

  const { title = '', leftCta = '', rightCta = '', foreground: Foreground } = intro;
  const handleMaybeLaterPress = () => onBackPress?.();
  const handleLearnMorePress = () => onNextPress?.();
  return (
    <SafeAreaView style={styles.introContainer}>
      <View style={styles.introContentContainer}>
        <View style={styles.titleContainer}>
          <Text type={Text.types.TextFontPoppinsBold}>{formatMessage({ id: title })}</Text>
        </View>
        <View style={styles.introImage}>{Foreground && <Foreground />}</View>
      </View>
      <View style={styles.introFooterContainer}>
        <Button
          id="apexa-agent-intro-later"
          type={Button.types.Textonly}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: leftCta }), style: styles.introLeftButtonText }}
          onPress={handleMaybeLaterPress}
        />
        <Button
          id="apexa-agent-intro-more"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: rightCta }), style: styles.introRightButtonText }}
          onPress={handleLearnMorePress}
        />
      </View>
    </SafeAreaView>
  );
});
