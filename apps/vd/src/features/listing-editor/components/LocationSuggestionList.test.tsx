/*
 * Checks that a press on a suggestion hands over the right place, in both looks, and that an empty
 * result shows its message.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { LocationSuggestionList } from './LocationSuggestionList';

/**
 * Messages come out as their ids, so the tests don't depend on wording.
 */
const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
/**
 * The bracket in the name matters together with the typed `(b`, which would be an invalid regular
 * expression if it were used as one unescaped.
 */
const place = {
  objectId: 'a',
  displayText: 'Marina (Bay)',
  displayType: 'Area',
  displayDescription: 'D01',
};

test.each([true, false])(
  'a press chooses a place that was found twice (new look: %s)',
  async (isTessel) => {
    const onPressItem = jest.fn();
    // Both share an `objectId`, so only the description tells which one was pressed.
    const data = [place, { ...place, displayDescription: 'D02' }];
    render(
      <localeContext.Provider value={english}>
        <LocationSuggestionList
          id="places"
          data={data}
          value="(b"
          isTessel={isTessel}
          onPressItem={onPressItem}
        />
      </localeContext.Provider>,
    );
    // The Tessel row leaves the description out.
    expect(Boolean(screen.queryByText('D02'))).toBe(!isTessel);

    // The list numbers its rows from 0, so this is the second place.
    await userEvent.press(screen.getByTestId('test-places-1'));

    expect(onPressItem.mock.calls).toEqual([[data[1]]]);
  },
);

test('a search without results says so', () => {
  render(
    <localeContext.Provider value={english}>
      <LocationSuggestionList id="places" data={[]} value="x" onPressItem={() => {}} />
    </localeContext.Provider>,
  );
  expect(screen.getByTestId('test-places-no-locations')).toHaveTextContent(
    'edit_listings.no_locations',
  );
});
