/*
 * A thumb for one kind of answer, filled when chosen and outlined when not. The type picks the
 * icons and the label, so both must know each kind.
 */
import { IconButton } from '@tessel/button';
import { ThumbsDownFill, ThumbsDownOutline, ThumbsUpFill, ThumbsUpOutline } from '@tessel/icons';
import { memo } from 'react';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import type { FeedbackType } from './FeedbackType';

interface Props {
  type: FeedbackType;
  isSelected: boolean;
  onPress: (type: FeedbackType) => void;
}

const icons = {
  Like: { selected: ThumbsUpFill, other: ThumbsUpOutline },
  Dislike: { selected: ThumbsDownFill, other: ThumbsDownOutline },
};

/**
 * Reports its type on a press, so one handler serves several buttons. memo helps only while that
 * handler keeps its identity.
 */
export const FeedbackButton = memo(({ type, isSelected, onPress }: Props) => {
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
