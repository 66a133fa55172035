/*
 * Follows one upload through `ListingVideo`, from its first progress through a press on delete to
 * its end, by changing the same observable object and never rendering again by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { observable, runInAction } from 'mobx';
import { ListingVideo } from './ListingVideo';

test('an upload shows how far it has come, and can be given up', () => {
  // It must be observable: the props stay the same object, so only MobX can tell the component to
  // redraw.
  const upload = observable<{ id: string; progress?: number }>({ id: 'file:///a', progress: 5 });
  const onDeletePress = jest.fn();
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
      <ListingVideo data={upload} onDeletePress={onDeletePress} />
    </localeContext.Provider>,
  );
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ min: 0, max: 100, now: 5 });

  // `act` lets the redraw finish before the next line looks at the screen.
  act(() => runInAction(() => Object.assign(upload, { progress: 80 })));
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 80 });

  fireEvent.press(screen.getByRole('button', { name: 'kit.delete' }));
  expect(onDeletePress).toHaveBeenCalledWith(upload);

  // Undefined is what ends an upload here, not 100.
  act(() => runInAction(() => Object.assign(upload, { progress: undefined })));
  expect(screen.queryByRole('progressbar')).toBeNull();
});
