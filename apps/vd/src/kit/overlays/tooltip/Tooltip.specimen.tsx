import { Modal } from '@platform/modal';
import { useTooltip } from '@vd/base/overlays/overlays';
import { Text } from '@vd/kit/text/Text';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tooltip } from './Tooltip';

const explanations = [
  { place: 'flex-start', text: 'Views of the last seven days' },
  { place: 'center', text: 'How often it was shown in a search, on a map or in an advertisement' },
  { place: 'flex-end', text: 'Leads' },
] as const;

function Explained({ place, text }: (typeof explanations)[number]) {
  const target = useRef<View>(null);
  const { show } = useTooltip();
  return (
    <View ref={target} style={{ alignSelf: place }}>
      <Text onPress={() => show(target, text)}>{text.split(' ', 1)}</Text>
    </View>
  );
}

/** A bubble finds its place in the window, so its screen fills it. */
export const Screen = () => (
  <Modal>
    <Tooltip>
      <View style={styles.screen}>
        {explanations.map((explained) => (
          <Explained key={explained.place} {...explained} />
        ))}
      </View>
    </Tooltip>
  </Modal>
);

const styles = StyleSheet.create({ screen: { flex: 1, gap: 120, padding: 16, paddingTop: 120 } });
