import { useNavigation } from '@react-navigation/native';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { MODAL_WEB_VIEW } from '@vd/shell/constants/routes';
import { agentRatingLearnMoreUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';

/** Leads to the answers to what agents ask about reviews. */
export function LearnMoreLink() {
  const { appState } = useStore();
  const { reviewLink } = useTheme();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<{ navigate(route: string, params: object): void }>();

  const openAnswers = () =>
    navigation.navigate(MODAL_WEB_VIEW, {
      uri: agentRatingLearnMoreUrl(appState.locale),
      headerTitle: formatMessage({ id: 'agent_rating_review.empty.faq' }),
    });

  return (
    <Touchable role="link" hitSlop={12} style={reviewLink.container} onPress={openAnswers}>
      <Text type={Text.types.PressableTitle}>
        {formatMessage({ id: 'agent_rating_review.empty.learn_more' })}
      </Text>
      <IconDeskora
        id="arr-learn-more-arrow-right-icon"
        name={IconDeskora.icons.ArrowRight}
        style={reviewLink.icon}
      />
    </Touchable>
  );
}
