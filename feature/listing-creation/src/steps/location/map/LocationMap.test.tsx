/*
 * Checks the region that the map is given after presses on the zoom buttons, and which mark is
 * drawn for each kind of place.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { LocationMap } from './LocationMap';

const center = { latitude: 3.1, longitude: 101.6 };
const shown = () => screen.getByTestId('test-location-map').props.region;
const zoom = (name: RegExp | string) => userEvent.press(screen.getByLabelText(name));

// Texts come back as their keys, so the buttons are found by 'location_zoom_in' and
// 'location_zoom_out'.
jest.mock('../../../kit/fields/useStepTexts', () => ({ useStepTexts: () => (key: string) => key }));

test('zooming stays on the place, within the world, and ends with another place', async () => {
  const { rerender } = render(<LocationMap center={center} span={0.009} mark="pin" />);
  await zoom('location_zoom_in');
  await zoom('location_zoom_in');
  await zoom('location_zoom_in');
  // Three steps in: 0.009 × 0.9 × 0.9 × 0.9 = 0.006561.
  expect(shown()).toMatchObject({ ...center, latitudeDelta: expect.closeTo(0.006561, 9) });

  // Only the latitude differs, yet the span must be back at 0.009.
  rerender(<LocationMap center={{ ...center, latitude: 4 }} span={0.009} mark="circle" />);
  expect(shown()).toMatchObject({ latitude: 4, latitudeDelta: 0.009 });
  expect(screen.queryByTestId('mapMarker')).toBeNull();
  expect(screen.getByTestId('mapCircle')).toHaveProp('radius', 300);

  rerender(<LocationMap center={center} span={175} />);
  await zoom('location_zoom_out');
  // One step out gives 175 / 0.9 ≈ 194.4, which is cut to 180 for the latitude but fits within 360
  // for the longitude.
  expect(shown()).toMatchObject({ latitudeDelta: 180, longitudeDelta: expect.closeTo(194.4, 1) });
  expect(screen.queryByTestId('mapCircle')).toBeNull();
});
