import { SheetProvider } from '@core/sheets';
import { render } from '@testing-library/react-native';
import { segmentAnalyticsContext } from '@vd/shell/analytics/segmentAnalyticsContext';
import { LocaleProvider } from '@vd/shell/locale';
import { GlobalAlertTesselProvider } from '@vd/shell/overlays/global-alert/GlobalAlertTesselProvider';
import { englishForSingapore } from '@vd/shell/texts/loaders';
import { StoreProvider } from '@vd/state';
import type { AppStore } from '@vd/state/AppStore';
import type { ReactElement } from 'react';

/** What the app has counted, the newest last. */
export const sendEvent = jest.fn();

/** Renders screens with all that the app gives them. */
export async function renderInApp(store: AppStore, screens: ReactElement) {
  sendEvent.mockClear();
  await englishForSingapore();
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <segmentAnalyticsContext.Provider value={{ sendEvent } as never}>
          <GlobalAlertTesselProvider>
            <SheetProvider>{screens}</SheetProvider>
          </GlobalAlertTesselProvider>
        </segmentAnalyticsContext.Provider>
      </LocaleProvider>
    </StoreProvider>,
  );
}
