import { Chip } from '@tessel/chip';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useProjectDetails } from '../../details';

export const ProjectFacilitiesSubSection = observer(() => {
  const { facilities = [] } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  if (facilities.length === 0) return null;
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text role="heading" typography="label/m">
        {formatMessage({
          id: 'unit_insights.project_detail.project_detail_section.facilities',
        })}
      </Text>
      <View style={styles.chips}>
        {facilities.map(({ code, name }) => (
          <Chip key={code} accessibilityRole="text" tabIndex={-1}>
            <Chip.Text>{name}</Chip.Text>
          </Chip>
        ))}
      </View>
    </View>
  );
});
ProjectFacilitiesSubSection.displayName = 'ProjectFacilitiesSubSection';

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });
