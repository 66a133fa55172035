import { Screen } from '@feature/agent-profile/Screen';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { useProfileNavigation } from '@feature/agent-profile/useProfileNavigation';
import { Icon } from '@tessel/icon';
import { EditPencilWriteOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { Pressable, StyleSheet } from 'react-native';

/** The agent's job title, or the way to add one. It leads to its editor. */
export function JobTitle({ title }: { title?: string | null }) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={
        title ? `${translate('edit')}: ${translate('job_title')}, ${title}` : undefined
      }
      hitSlop={10}
      onPress={() => navigation.navigate(Screen.EditJobTitle)}
      style={styles.line}
    >
      <Text typography="body/xs" style={styles.text}>
        {title || translate('job_title_add')}
      </Text>
      <Icon icon={EditPencilWriteOutline} width={16} height={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
