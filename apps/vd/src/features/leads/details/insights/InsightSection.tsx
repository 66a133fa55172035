import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { InsightRow } from '@vd/domain/lead/texts/enquirerInsights';
import { GenericError } from '@vd/kit/artwork/pictures/GenericError';
import { EmptyState } from '@vd/kit/empty-state/EmptyState';
import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DetailsCard } from '../DetailsCard';

interface Props {
  sectionTitle: string;
  renderData?: readonly (InsightRow | undefined)[];
  containerStyles?: StyleProp<ViewStyle>;
  /** Says that nothing is known yet, in place of the rows. */
  showEmptyComponent?: boolean;
}

/** A few facts about the enquirer, under a heading. */
export function InsightSection({
  sectionTitle,
  renderData = [],
  containerStyles,
  showEmptyComponent,
}: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  if (renderData.length === 0) return null;

  return (
    <View
      style={[{ gap: spacing('x3') }, containerStyles]}
      {...injectViewId(`lead-detail-insights-${sectionTitle}`)}
    >
      <Text
        typography="label/m"
        role="heading"
        {...injectViewId('lead-detail-insights-section-title')}
      >
        {sectionTitle}
      </Text>
      {showEmptyComponent ? (
        <EmptyState
          imageSource={<GenericError />}
          title={formatMessage({ id: 'lead.details.empty.insight.title' })}
          body={formatMessage({ id: 'lead.details.empty.insight' })}
          {...injectViewId('empty-preferences')}
        />
      ) : (
        <DetailsCard style={[styles.rows, { gap: spacing('x3') }]}>
          {renderData.map(
            (row) =>
              row && (
                <View key={row.id} style={styles.row}>
                  <Text
                    typography="body/xxs"
                    color="text/active/secondary"
                    {...injectViewId('lead-detail-insights-title')}
                  >
                    {row.title}
                  </Text>
                  <Text
                    typography="body/xs"
                    numberOfLines={row.numberOfline}
                    {...injectViewId('lead-detail-insights-description')}
                  >
                    {row.description}
                  </Text>
                </View>
              ),
          )}
        </DetailsCard>
      )}
    </View>
  );
}

// Two short answers stand side by side.
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { minWidth: '45%', flexShrink: 1 },
});
