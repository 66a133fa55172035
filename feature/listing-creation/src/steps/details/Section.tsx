import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStepTexts } from '../../kit/fields/useStepTexts';
import { Separator } from './Separator';

interface Props {
  isShown: boolean;
  /** The key of its name. */
  title: string;
  hasSeparator?: boolean;
  /** Whether the title says that the agent may leave the section out. */
  isOptional?: boolean;
  /** With which the test ids of the title begin. */
  testID?: string;
  children: ReactNode;
}

/** Fields that belong together, beneath their title. */
export function Section({
  isShown,
  title,
  hasSeparator = true,
  isOptional,
  testID,
  children,
}: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  if (!isShown) return null;
  return (
    <>
      {hasSeparator && <Separator />}
      <View style={[styles.title, { gap: spacing('x1'), marginBottom: spacing('x4') }]}>
        <Text typography="label/m" role="heading" testID={testID && `${testID}-label`}>
          {t(title)}
        </Text>
        {isOptional && (
          <Text typography="caption/xs" testID={testID && `${testID}-optional`}>
            {`(${t('optional')})`}
          </Text>
        )}
      </View>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
