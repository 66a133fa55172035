/*
 * Hands a title and six translated rules to the common page for rules, which shows them in the
 * order given here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { RulesScreen } from './RulesScreen';

/** What may be shown on a profile. */
export function ContentMediaGuidelines() {
  // Opened without parameters, the screen has none at all, and the translated title steps in.
  const { params } = useRoute<RouteProp<{ guidelines?: { title?: string } }>>();
  const translate = useAgentsTranslation();
  return (
    <RulesScreen
      title={params?.title ?? translate('content_media_guidelines_title')}
      rules={[
        translate('content_media_guidelines_own'),
        translate('content_media_guidelines_true'),
        translate('content_media_guidelines_contact'),
        translate('content_media_guidelines_respect'),
        translate('content_media_guidelines_quality'),
        translate('content_media_guidelines_removal'),
      ]}
    />
  );
}
