import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCardStyles } from '../styles';

export interface InfoItemProps {
  id: string;
  title: string;
  /** A text, or an element in its place. */
  description: ReactNode;
  /** The fact calls for an action. */
  isHighlighted?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A fact about a listing. */
export function InfoItem({ id, title, description, isHighlighted, style }: InfoItemProps) {
  const { listingInfo } = useCardStyles();
  return (
    <View style={[listingInfo.item, style]} {...injectViewId(`${id}-container`)}>
      <Text
        id={`${id}-title-text`}
        type={Text.types.BodyRegular3}
        numberOfLines={1}
        style={listingInfo.title}
      >
        {title}
      </Text>
      {typeof description === 'string' ? (
        <Text
          id={`${id}-description-text`}
          type={Text.types.SectionLabel}
          numberOfLines={1}
          style={isHighlighted ? listingInfo.highlightedDescription : listingInfo.description}
        >
          {description}
        </Text>
      ) : (
        description
      )}
    </View>
  );
}
