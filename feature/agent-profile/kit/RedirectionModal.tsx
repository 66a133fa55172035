import {
  TesselBottomModalWrapper,
  type TesselBottomModalWrapperProps,
} from '@feature/agent-profile/kit/sheet/TesselBottomModalWrapper';
import { matchesDomainPattern, parseUrl, whitelistedDomains } from '@feature/agent-profile/links';
import { links } from '@platform/links';
import { Button } from '@tessel/button';
import { Divider } from '@tessel/divider';
import { ProgressBar } from '@tessel/progress-bar';
import { Text } from '@tessel/text';
import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends TesselBottomModalWrapperProps {
  title: string;
  text: string;
  buttonText: string;
  url: string;
}

const steps = 100;
const stepTime = 30;

function isOwnSite(url: string) {
  const hostname = parseUrl(url)?.hostname ?? '';
  return whitelistedDomains.some((domain) => matchesDomainPattern(hostname, domain));
}

/** Says that a link leads out of the app, and follows it unless the agent stays. */
export function RedirectionModal({
  text,
  buttonText,
  url,
  isVisible,
  onClosePress,
  ...sheet
}: Props) {
  const [progress, setProgress] = useState(0);
  const isOwn = isOwnSite(url);
  const follow = useEffectEvent(() => {
    onClosePress();
    links.open(url);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address begins anew
  useEffect(() => {
    if (!isVisible) return undefined;
    if (isOwn) {
      follow();
      return undefined;
    }
    let step = 0;
    const timer = setInterval(() => {
      step += 1;
      startTransition(() => setProgress(step));
      if (step === steps) {
        clearInterval(timer);
        follow();
      }
    }, stepTime);
    return () => {
      clearInterval(timer);
      setProgress(0);
    };
  }, [isVisible, isOwn, url]);

  return (
    <TesselBottomModalWrapper
      id="event-redirection-modal"
      {...sheet}
      isVisible={isVisible && !isOwn}
      onClosePress={onClosePress}
    >
      <View style={styles.body}>
        <Text typography="body/s" testID="redirection-modal-text">
          {text}
        </Text>
        <ProgressBar percentage={progress} testID="redirection-modal-progress-bar" />
        <Divider />
        <Button type="secondary" onPress={onClosePress} testID="redirection-modal-close-button">
          <Button.Text>{buttonText}</Button.Text>
        </Button>
      </View>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
