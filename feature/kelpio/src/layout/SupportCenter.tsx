import { BuildProfile } from '@core/env';
import { links } from '@platform/links';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { View } from 'react-native';
import {
  KelpioFaqOrl,
  KelpioFaqVd,
  KelpioIncorrectDataOrl,
  KelpioIncorrectDataVd,
} from '../images';
import { FeedbackSheet } from '../reports/FeedbackSheet';
import { useTexts } from '../useTexts';
import { FAQ_URL } from '../vocabulary';
import { SupportCenterCard } from './SupportCenterCard';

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
