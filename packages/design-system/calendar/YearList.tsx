import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DateCell } from './DateCell';
import { moveByArrows } from './moveByArrows';

const HEIGHT = 336;
const ROW_HEIGHT = 48;

type YearListProps = {
  years: number[];
  chosen: number;
  isDisabled: (year: number) => boolean;
  onPick: (year: number) => void;
};

/** Opens with the chosen year in its middle. */
export function YearList({ years, chosen, isDisabled, onPick }: YearListProps) {
  const list = useRef<ScrollView>(null);
  const middle = years.indexOf(chosen) * ROW_HEIGHT - (HEIGHT - ROW_HEIGHT) / 2;
  return (
    <ScrollView
      {...moveByArrows(1)}
      ref={list}
      nestedScrollEnabled
      onContentSizeChange={() =>
        list.current?.scrollTo({ y: Math.max(middle, 0), animated: false })
      }
      style={styles.list}
    >
      {years.map((year) => (
        <DateCell
          key={year}
          text={String(year)}
          state={{ selected: year === chosen }}
          disabled={isDisabled(year)}
          onPress={() => onPick(year)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { height: HEIGHT, paddingHorizontal: 16 } });
