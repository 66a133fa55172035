import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface InfoItemProps {
  id: string;
  title: string;
  description?: string;
  /** Draws something else than a text. */
  renderDescription?: (description?: string) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A fact about a listing. */
export function InfoItem({ id, title, description, renderDescription, style }: InfoItemProps) {
  const { listingInfo } = useTheme();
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
      {renderDescription
        ? renderDescription(description)
        : !!description && (
            <Text
              id={`${id}-description-text`}
              type={Text.types.SectionLabel}
              numberOfLines={1}
              style={listingInfo.description}
            >
              {description}
            </Text>
          )}
    </View>
  );
}
