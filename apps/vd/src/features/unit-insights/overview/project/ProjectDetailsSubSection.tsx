import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useProjectDetails } from '../../details';
import { ImageViewer } from './ImageViewer';

const texts = 'unit_insights.project_detail.project_detail_section.';
const fewest = 3;

export const ProjectDetailsSubSection = observer(({ isExpanded }: { isExpanded: boolean }) => {
  const { projectInfo, sitePlanUrl } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const sitePlan = formatMessage({ id: `${texts}site_plan` });
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text role="heading" typography="label/m">
        {formatMessage({ id: `${texts}title` })}
      </Text>
      {projectInfo
        .filter(({ label }) => label)
        .slice(0, isExpanded ? undefined : fewest)
        .map(({ icon, label }) => (
          <View key={label} style={[styles.line, { gap: spacing('x3') }]}>
            <Icon icon={icon} />
            <Text typography="body/s" style={styles.text}>
              {label}
            </Text>
          </View>
        ))}
      {isExpanded && !!sitePlanUrl && (
        <ImageViewer imageUrl={sitePlanUrl} alt={sitePlan} title={sitePlan} />
      )}
    </View>
  );
});
ProjectDetailsSubSection.displayName = 'ProjectDetailsSubSection';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
