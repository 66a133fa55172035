import { Badge } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { Ai3StarsSparklesFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { StyleSheet, View } from 'react-native';
import { shouldRenderContent } from '../components/shouldRenderContent';
import { TypewriterText } from '../components/TypewriterText';

interface SummaryProps {
  title: string;
  /** Without any, not even the title is shown. */
  content: string | readonly string[] | null;
  /** Says that a machine has written it. */
  betaBadge?: boolean;
}

export function Summary({ title, content, betaBadge }: SummaryProps) {
  const { formatMessage } = useLocalize();
  const { color, spacing } = useTessel();
  if (content === null) return null;
  return (
    <View style={[styles.block, { gap: spacing('x2') }]}>
      <View style={[styles.head, { gap: spacing('x2') }]}>
        <Icon
          icon={Ai3StarsSparklesFill}
          color="icon/active/secondary"
          width={spacing('x4')}
          height={spacing('x4')}
        />
        <Text typography="label/s" color="text/active/secondary" style={styles.title}>
          {title}
        </Text>
        {betaBadge && (
          <Badge type="secondary" color="neutral" style={{ paddingVertical: 0 }}>
            <Badge.Text>
              {formatMessage({ id: 'unit_insights_common_ai_badge.ai_powered' })}
            </Badge.Text>
          </Badge>
        )}
      </View>
      {shouldRenderContent(content) && (
        <TypewriterText
          text={content}
          typeDelay={typeof content === 'string' ? 20 : 10}
          typography="body/xs"
          style={{ color: color('text/active/primary') }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  head: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  title: { flexShrink: 1 },
});
