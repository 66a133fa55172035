import { Spinner, type SpinnerProps } from '@tessel/spinner';
import { withStaticProperties } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ChartTooltip } from './ChartTooltip';
import { Plot } from './Plot';

interface Props extends ViewProps {
  isLoading?: boolean;
  spinnerColor?: SpinnerProps['color'];
}

function ChartRoot({ isLoading, spinnerColor, style, children, ...view }: Props) {
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Spinner size="small" color={spinnerColor} testID="loading-spinner" />
      </View>
    );
  }
  return (
    <View {...view} style={[styles.chart, style]}>
      {children}
    </View>
  );
}
ChartRoot.displayName = 'Chart';

const Title = (view: ViewProps) => <View {...view} />;
Title.displayName = 'Chart.Title';

const Filter = (view: ViewProps) => <View {...view} />;
Filter.displayName = 'Chart.Filter';

const Summary = (view: ViewProps) => <View {...view} />;
Summary.displayName = 'Chart.Summary';

const Footer = (view: ViewProps) => <View {...view} />;
Footer.displayName = 'Chart.Footer';

/** A plot with what belongs to it: its title, the choice of what it shows, its numbers and legend. */
export const Chart = withStaticProperties(ChartRoot, {
  Title,
  Filter,
  Footer,
  Summary,
  Tooltip: ChartTooltip,
  Plot,
});

const styles = StyleSheet.create({
  chart: { flex: 1 },
  loading: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
