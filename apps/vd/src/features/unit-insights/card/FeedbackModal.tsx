import { Button } from '@tessel/button';
import { RadioGroup } from '@tessel/selection';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import { View } from 'react-native';

interface Props {
  isVisible: boolean;
  title: string;
  /** The keys of the choices, with those of their texts. */
  options: Record<string, string>;
  onSubmit: (option: string) => void;
  onClose: () => void;
}

/** Asks what is wrong with an insight. */
export function FeedbackModal({ isVisible, title, options, onSubmit, onClose }: Props) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const [chosen, setChosen] = useState('');
  return (
    <BottomModalView title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
      <View style={{ gap: spacing('x4') }}>
        <RadioGroup value={chosen} onValueChange={setChosen}>
          {Object.entries(options).map(([option, label]) => (
            <RadioGroup.Radio key={option} value={option}>
              <RadioGroup.Radio.Label>{formatMessage({ id: label })}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
        <Button type="primary" disabled={!chosen} onPress={() => onSubmit(chosen)}>
          <Button.Text>{formatMessage({ id: 'unit_insights.missing_address.send' })}</Button.Text>
        </Button>
      </View>
    </BottomModalView>
  );
}
