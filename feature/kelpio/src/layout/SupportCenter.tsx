import { BuildProfile } from '@core/env';
import { links } from '@platform/links';
import { Icon } from '@tessel/icon';
import { ArrowRightOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import {
  KelpioFaqOrl,
  KelpioFaqVd,
  KelpioIncorrectDataOrl,
  KelpioIncorrectDataVd,
} from '../images/pictures';
import { FeedbackSheet } from '../reports/FeedbackSheet';
import { useTexts } from '../useTexts';
import { FAQ_URL } from '../vocabulary/constants';

const pictures = BuildProfile.select({
  orlenta: { faq: KelpioFaqOrl, incorrectData: KelpioIncorrectDataOrl },
  default: { faq: KelpioFaqVd, incorrectData: KelpioIncorrectDataVd },
});

/** Where the agent finds answers, and tells of data that are wrong. */
export function SupportCenter() {
  const { spacing } = useTessel();
  const t = useTexts();
  const [isWriting, setWriting] = useState(false);
  return (
    <View style={{ gap: spacing('x3'), paddingHorizontal: spacing('x4') }}>
      <Text typography="title/xs" role="heading">
        {t('support.title')}
      </Text>
      <SupportCenterCard
        id="kelpio-faq"
        title={t('support.faq.title')}
        description={t('support.faq.description')}
        icon={pictures.faq}
        onPress={() => links.open(FAQ_URL)}
      />
      <SupportCenterCard
        id="kelpio-feedback"
        title={t('support.feedback.title')}
        description={t('support.feedback.description')}
        icon={pictures.incorrectData}
        onPress={() => setWriting(true)}
      />
      <FeedbackSheet isVisible={isWriting} onClose={() => setWriting(false)} />
    </View>
  );
}

interface SupportCenterCardProps {
  id: string;
  title: string;
  description: string;
  icon: ComponentType<SvgProps>;
  onPress: () => void;
}

function SupportCenterCard({
  id,
  title,
  description,
  icon: Picture,
  onPress,
}: SupportCenterCardProps) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      testID={`test-${id}`}
      onPress={onPress}
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="medium"
      backgroundColor="fill/neutral/secondary"
      style={[styles.row, { padding: spacing('x3') }]}
    >
      <Picture width={55} height={55} />
      <View style={styles.texts}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s" color="text/active/secondary">
          {description}
        </Text>
      </View>
      <Icon icon={ArrowRightOutline} />
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
