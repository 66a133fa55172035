import { Text, type TextProps } from '@tessel/text';
import { View } from 'react-native';
import { NavBarHeight } from './NavBarHeight';

export interface TitleContentProps extends Pick<TextProps, 'numberOfLines'> {
  title: string;
  titleTypography?: TextProps['typography'];
  textColor?: TextProps['color'];
}

export const TitleContent = ({
  title,
  titleTypography = 'title/s',
  numberOfLines = 1,
  textColor,
}: TitleContentProps) => (
  <View style={{ height: NavBarHeight.Small, justifyContent: 'center' }}>
    <Text
      role="heading"
      testID="navbar-title"
      typography={titleTypography}
      color={textColor}
      numberOfLines={numberOfLines}
    >
      {title}
    </Text>
  </View>
);
