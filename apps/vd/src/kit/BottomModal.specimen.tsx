import { BottomModalWrapper } from '@core/sheets';
import { Text } from '@tessel/text';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { Button } from '@vd/kit/Button';
import { Input } from '@vd/kit/Input';
import { useState } from 'react';
import { View } from 'react-native';

export function Bare() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button title={{ name: 'Open bare' }} onPress={() => setVisible(true)} />
      <BottomModalWrapper
        isVisible={isVisible}
        backdropOpacity={0.25}
        onDismiss={() => setVisible(false)}
      >
        <View style={{ height: 200, backgroundColor: 'white' }}>
          <Text>Anything</Text>
        </View>
      </BottomModalWrapper>
    </>
  );
}

export function Card() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button title={{ name: 'Open card' }} onPress={() => setVisible(true)} />
      <BottomModalView
        title="Adjust the price of this listing"
        isVisible={isVisible}
        onClosePress={close}
        onDismiss={close}
      >
        <Text typography="body/s">Listings at a fair price get twice as many enquiries.</Text>
        <Input label="Price" keyboardType="numeric" />
      </BottomModalView>
    </>
  );
}

const terms = Array.from(
  { length: 30 },
  (_, index) => `${index + 1}. Credits that a campaign has used are not returned.`,
);

export function Long() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button title={{ name: 'Open long' }} onPress={() => setVisible(true)} />
      <BottomModalView
        title="Terms of the campaign"
        isVisible={isVisible}
        onClosePress={close}
        onDismiss={close}
      >
        {terms.map((term) => (
          <Text key={term} typography="body/s">
            {term}
          </Text>
        ))}
      </BottomModalView>
    </>
  );
}
