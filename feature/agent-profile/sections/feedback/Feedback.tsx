/*
 * Shows a row with one thumb for each kind of answer, and below it a link to the longer form once
 * an answer is there. A press goes through the storage hook, which writes first and changes the
 * state after, so the marked thumb is one that was kept. The state is read at the first render and
 * again whenever the screen gains focus.
 */
import { Config } from '@core/env';
import { useFocusEffect } from '@react-navigation/native';
import { IconButton } from '@tessel/button';
import { ThumbsDownFill, ThumbsDownOutline, ThumbsUpFill, ThumbsUpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../Screen';
import { agentIdAtom } from '../../state/rootAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { FeedbackType } from './FeedbackType';
import { calculateVisibilityState, persistAgentFeedback } from './feedbackStorage';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    section: { padding: spacing('x4'), gap: spacing('x2') },
    question: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
    text: { flex: 1 },
  }),
);

/** Asks how the agent likes the profile. The answer stays on this phone. */
export function Feedback() {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { isVisible, selectedFeedback, saveFeedback, refreshVisibility } = useFeedbackStorage();
  // No timer runs, so an answer that passes its 24 hours leaves the screen at the next focus. The
  // callback must keep its identity between renders, since a new one makes the effect run again; a
  // change of agent does so, and the answer of that agent is read.
  useFocusEffect(refreshVisibility);
  // Stays below all the hooks, which React needs in the same order at each render, visible or not.
  if (!isVisible) return null;

  return (
    <View style={styles.section} testID="profile-feedback">
      <View style={styles.question}>
        <Text typography="label/s" style={styles.text}>
          {translate('feedback_question')}
        </Text>
        {Object.values(FeedbackType).map((type) => (
          <FeedbackButton
            key={type}
            type={type}
            isSelected={type === selectedFeedback}
            onPress={saveFeedback}
          />
        ))}
      </View>
      {selectedFeedback && Config.SUPPORT_EMAIL !== '' && (
        <Text
          role="button"
          typography="body/xs"
          underline
          onPress={() => navigation.navigate(Screen.AddFeedback)}
        >
          {translate('feedback_tell_more')}
        </Text>
      )}
    </View>
  );
}

function useFeedbackStorage() {
  const agentId = useAtomValue(agentIdAtom);
  // Given as a function, so that storage is read at the first render and not at each one.
  const [state, setState] = useState(() => calculateVisibilityState(agentId));

  const refreshVisibility = useCallback(
    () => setState(calculateVisibilityState(agentId)),
    [agentId],
  );
  // A second answer replaces the first and starts its time anew: Like at 9:00 and Dislike at 15:00
  // show Dislike until 15:00 the next day.
  const saveFeedback = useCallback(
    (selectedFeedback: FeedbackType) => {
      if (persistAgentFeedback(agentId, selectedFeedback)) {
        setState({ isVisible: true, selectedFeedback });
      }
    },
    [agentId],
  );

  return useMemo(
    () => ({ ...state, saveFeedback, refreshVisibility }),
    [state, saveFeedback, refreshVisibility],
  );
}

interface FeedbackButtonProps {
  type: FeedbackType;
  isSelected: boolean;
  onPress: (type: FeedbackType) => void;
}

/**
 * The keys are the values of FeedbackType. A new kind needs its pair here and a text named
 * feedback_ and the kind in each language.
 */
const icons = {
  Like: { selected: ThumbsUpFill, other: ThumbsUpOutline },
  Dislike: { selected: ThumbsDownFill, other: ThumbsDownOutline },
};

/**
 * Hands its own type to onPress, so the parent can pass the same function to each button and memo
 * can skip those whose props are unchanged.
 */
const FeedbackButton = memo(({ type, isSelected, onPress }: FeedbackButtonProps) => {
  const translate = useAgentsTranslation();
  const Icon = icons[type][isSelected ? 'selected' : 'other'];
  return (
    <IconButton
      type="primary"
      accessibilityLabel={translate(`feedback_${type}`)}
      aria-selected={isSelected}
      onPress={() => onPress(type)}
    >
      <Icon />
    </IconButton>
  );
});
FeedbackButton.displayName = 'FeedbackButton';
