import { RadioGroup } from '@tessel/selection';
import { FetchInterval } from '@vd/base/constants/limits';
import { Interval } from '@vd/domain/configs/Interval';
import { useStore } from '@vd/domain/useStore';
import { Input } from '@vd/kit/Input';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { View } from 'react-native';

/** How long the remote configuration may be kept before it is fetched again. */
export function RemoteConfigOption() {
  const { appState } = useStore();
  const [option, setOption] = useState(appState.remoteConfigOption);
  const [text, setText] = useState(String(appState.remoteConfigFetchInterval));

  const choose = (next: Interval) => {
    setOption(next);
    appState.remoteConfigOption = next;
    if (next === Interval.Production) {
      appState.remoteConfigFetchInterval = FetchInterval.Production;
    }
  };
  const type = (typed: string) => {
    setText(typed);
    const interval = Number(typed);
    if (!Number.isNaN(interval)) appState.remoteConfigFetchInterval = interval;
  };

  return (
    <View>
      <Text type="captionTiny">Remote Config Fetch Interval</Text>
      <RadioGroup value={option} onValueChange={choose} labelFirst={false}>
        <RadioGroup.Radio value={Interval.Production}>
          <Text type="bodyRegular2">Default (12h)</Text>
        </RadioGroup.Radio>
        <RadioGroup.Radio value={Interval.Custom}>
          <Text type="bodyRegular2">Custom</Text>
        </RadioGroup.Radio>
      </RadioGroup>
      {option === Interval.Custom && (
        <>
          <Text type="captionTiny">Enter custom value (milisecond):</Text>
          <Input
            accessibilityLabel="Enter custom value (milisecond):"
            value={text}
            onChangeText={type}
            keyboardType="number-pad"
          />
        </>
      )}
    </View>
  );
}
