import { Button } from '@tessel/button';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Popover, type PopoverProps } from './Popover';

const tip = 'Name what stands out:\n\n• the view\n• the school around the corner';

const Tip = ({ label, ...popover }: Partial<PopoverProps> & { label: string }) => {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <Popover
      isVisible={isVisible}
      onDismiss={() => setIsVisible(false)}
      text={tip}
      buttonText="Done"
      {...popover}
    >
      <Button small type="secondary" onPress={() => setIsVisible(true)}>
        <Button.Icon>
          <InfoCircleTooltipOutline />
        </Button.Icon>
        <Button.Text>{label}</Button.Text>
      </Button>
    </Popover>
  );
};

export const Placements = () => (
  <View style={styles.column}>
    <Tip label="Below" />
    <Tip label="Longer than the window" text={`${tip}\n\n`.repeat(12)} />
    <Tip label="Above" placement="top-start" />
    <Tip label="Beside" placement="right" withoutActionButton text="A tip" />
    <View style={styles.end}>
      <Tip label="Left" placement="left-end" withoutActionButton text="A tip" />
    </View>
    <View style={styles.end}>
      <Tip label="At the edge" withoutActionButton />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 80, paddingVertical: 120 },
  end: { alignSelf: 'flex-end' },
});
