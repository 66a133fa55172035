import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditButton } from '../../kit/edit-screen/EditButton';
import { type IconLabelItem, IconLabelList } from '../../kit/multi-select';
import { useAgentsTranslation } from '../../useAgentsTranslation';

interface Props {
  title: string;
  items: IconLabelItem[];
  onEdit: () => void;
  testID: string;
}

/** More areas than these show when the agent asks for them. */
const shownAtFirst = 3;

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    list: { gap: spacing('x3') },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    start: { alignSelf: 'flex-start' },
  }),
);

export function AreaList({ title, items, onEdit, testID }: Props) {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const hidden = isExpanded ? 0 : items.length - shownAtFirst;
  const shown = hidden > 0 ? items.slice(0, shownAtFirst) : items;
  const isEmpty = items.length === 0;

  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Text typography="label/s">{title}</Text>
        <EditButton
          isEmpty={isEmpty}
          accessibilityLabel={`${translate(isEmpty ? 'add' : 'edit')}: ${title}`}
          onPress={onEdit}
          testID={`${testID}-edit-button`}
        />
      </View>
      {!isEmpty && <IconLabelList items={shown} />}
      {hidden > 0 && (
        <Button type="secondary" small style={styles.start} onPress={() => setExpanded(true)}>
          <Button.Text>{translate('view_n_more', { n: hidden })}</Button.Text>
        </Button>
      )}
    </View>
  );
}
