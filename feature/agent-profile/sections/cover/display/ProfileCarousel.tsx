import { RoundButton, type RoundButtonProps } from '@tessel/button';
import { Carousel, type CarouselProps } from '@tessel/carousel';
import { EditPencilWriteOutline, LockPrivateFill } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

interface Props<Item> extends Pick<CarouselProps<Item>, 'data' | 'renderItem' | 'width'> {
  containerStyle?: StyleProp<ViewStyle>;
  isEditable?: boolean;
  /** The agent's package does not hold it. */
  isLocked?: boolean;
  onEditPress?: () => void;
  onLockedEditPress?: () => void;
  buttonProps?: RoundButtonProps;
}

/** Pages that turn by themselves. */
export function ProfileCarousel<Item>({
  containerStyle,
  isEditable = false,
  isLocked = false,
  onEditPress,
  onLockedEditPress,
  buttonProps,
  ...pages
}: Props<Item>) {
  const translate = useAgentsTranslation();
  const { color, spacing } = useTessel();
  const hasMany = pages.data.length > 1;
  return (
    <View style={containerStyle} testID="profile-carousel-container">
      <Carousel {...pages} swipeable={hasMany} autoplay={hasMany} loop={hasMany}>
        {hasMany && (
          <Carousel.DotPagination
            isDark
            style={[
              styles.dots,
              { backgroundColor: color('fill/neutral/primary'), paddingHorizontal: spacing('x2') },
            ]}
          />
        )}
      </Carousel>
      {(isEditable || isLocked) && (
        <RoundButton
          small
          testID="button"
          accessibilityLabel={translate('edit')}
          onPress={isLocked ? onLockedEditPress : onEditPress}
          style={styles.button}
          {...buttonProps}
        >
          {isLocked ? <LockPrivateFill /> : <EditPencilWriteOutline />}
        </RoundButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { position: 'absolute', bottom: 16 },
  button: { position: 'absolute', top: 12, right: 12 },
});
