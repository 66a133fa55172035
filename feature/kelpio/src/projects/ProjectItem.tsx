import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { ChevronRightSmallOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { Facts } from '../Facts';
import { placeText, toTitleCase } from '../formatting';
import type { MarketShareProject } from '../services';
import { useFormatters } from '../useFormatters';
import { usePropertyTypeTexts } from '../usePropertyTypeTexts';
import { useTexts } from '../useTexts';

interface Props {
  project: MarketShareProject;
  onPress: () => void;
}

export function ProjectItem({ project, onPress }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCount, formatCurrency } = useFormatters();
  const { transactionsCount, median, medianPsf, propertyType, cropType } = project;
  const types = usePropertyTypeTexts(cropType?.length ? cropType : propertyType);
  return (
    <Pressable role="button" onPress={onPress}>
      <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
        <View style={[styles.header, { gap: spacing('x3') }]}>
          <View style={styles.title}>
            <Text typography="label/m">{toTitleCase(project.project)}</Text>
            <Text typography="body/xs" color="text/active/secondary">
              {placeText(project.city, project.state)}
            </Text>
          </View>
          {median != null && <Text typography="label/m">{formatCurrency(median)}</Text>}
          <Icon icon={ChevronRightSmallOutline} />
        </View>
        <Facts
          facts={[
            transactionsCount != null &&
              t('table.transactions', {
                count: transactionsCount,
                number: formatCount(transactionsCount),
              }),
            medianPsf != null && t('table.card.psf', { price: formatCurrency(medianPsf) }),
            types,
          ]}
        />
      </View>
      <Divider />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
