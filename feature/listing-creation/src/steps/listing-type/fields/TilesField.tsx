import { SingleTiles } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type Atom, useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import type { Field } from '../../../kit/fields/Field';
import { FieldError } from '../../../kit/fields/FieldError';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { useField } from '../../../kit/fields/useField';
import type { Tile } from '../state/listingTypeOptions';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';

export interface TilesFieldProps extends Field<string> {
  optionsAtom: Atom<readonly Tile[]>;
}

/** A field whose options stand side by side as pictures. */
export function TilesField({ optionsAtom, ...options }: TilesFieldProps) {
  const { spacing } = useTessel();
  const { t, name, value, setValue, isEditable, hasError, error } = useField(options);
  const tiles = useAtomValue(optionsAtom);
  const { isCategoryTypeCaptionVisible } = useAtomValue(listingTypeUIAtom);
  const id = options.testID;
  return (
    <FieldFrame
      fieldName={options.field}
      hasError={hasError}
      testID={`${id}-card`}
      style={{ gap: spacing('x3') }}
    >
      <Text typography="label/s" testID={`${id}-card-label`}>
        {name}
      </Text>
      <View testID={`${id}-group-single-tiles`}>
        <SingleTiles value={value} onSelectionChange={(tile) => tile.value && setValue(tile.value)}>
          <View
            testID={`${id}-group-list-container`}
            style={[styles.tiles, { gap: spacing('x2') }]}
          >
            {tiles.map(({ code, title, testId, checkedIcon, uncheckedIcon, caption }) => {
              const Icon = code === value ? checkedIcon : uncheckedIcon;
              return (
                <SingleTiles.View
                  key={code}
                  value={code}
                  disabled={!isEditable}
                  testID={`test-${testId}-surface`}
                  style={styles.tile}
                >
                  <SingleTiles.View.Icon testID={`test-${testId}-icon`}>
                    <Icon />
                  </SingleTiles.View.Icon>
                  <SingleTiles.View.Label testID={`test-${testId}-label`}>
                    {title}
                  </SingleTiles.View.Label>
                  {caption && isCategoryTypeCaptionVisible && (
                    <SingleTiles.View.SecondaryText style={styles.caption}>
                      {t(caption)}
                    </SingleTiles.View.SecondaryText>
                  )}
                </SingleTiles.View>
              );
            })}
            {tiles.length % 2 === 1 && <View style={styles.column} />}
          </View>
        </SingleTiles>
      </View>
      {error && <FieldError testID={`${id}-card-error-message`}>{error}</FieldError>}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { flexGrow: 1, flexBasis: '40%' },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    maxWidth: '50%',
    minHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { textAlign: 'center' },
});
