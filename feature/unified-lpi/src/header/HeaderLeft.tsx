import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    holder: {
      position: 'absolute',
      left: spacing('x4'),
      zIndex: 100,
      width: spacing('x12'),
      height: spacing('x12'),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: borderRadius('full'),
      backgroundColor: color('fill/neutral/secondary'),
    },
  }),
);

/** Leads back to where the insights were opened. */
export function HeaderLeft() {
  const tessel = useTessel();
  const navigation = useNavigation();
  const { back } = useLabels();
  const size = tessel.spacing('x6');
  return (
    <View style={stylesOf(tessel).holder}>
      <RoundButton
        aria-label={back}
        onPress={navigation.goBack}
        borderRadius="full"
        borderWidth={0}
      >
        <ArrowLeftOutline width={size} height={size} />
      </RoundButton>
    </View>
  );
}
