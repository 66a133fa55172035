/*
 * Shows a button that opens a sheet of sort orders, with the open state and the chosen code held
 * here, as `SlideUpSelect` keeps neither.
 */
import { Button } from '@vd/kit/Button';
import { useState } from 'react';
import { SlideUpSelect } from './SlideUpSelect';

const photo =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="12" fill="teal"/></svg>';

/**
 * One plain row, one with a second text and one with a picture.
 */
const data = [
  { code: 'date', description: 'Newest first' },
  { code: 'price', description: 'Lowest price first', subDescription: '12 listings' },
  { code: 'score', description: 'Best quality first', image: photo },
];

export function Sorting() {
  const [isVisible, setVisible] = useState(false);
  // May be undefined because `onValueChange` can hand over the missing code of an option. Setting
  // it doesn't close the sheet.
  const [value, setValue] = useState<string | undefined>('price');
  return (
    <>
      <Button title={{ name: 'Sort' }} onPress={() => setVisible(true)} />
      <SlideUpSelect
        id="sort"
        title="Sort by"
        data={data}
        value={value}
        isVisible={isVisible}
        onBackdropPress={() => setVisible(false)}
        onValueChange={setValue}
      />
    </>
  );
}
