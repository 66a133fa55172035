import { NoticeHost } from '@core/notices';
import { SheetProvider } from '@core/sheets';
import { render } from '@testing-library/react-native';
import '@vd/app/provideApp';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import type { AppStore } from '@vd/domain/AppStore';
import { segmentAnalyticsContext } from '@vd/domain/analytics/segmentAnalyticsContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { GlobalAlertTesselProvider } from '@vd/kit/overlays/global-alert/GlobalAlertTesselProvider';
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
            <NoticeHost />
          </GlobalAlertTesselProvider>
        </segmentAnalyticsContext.Provider>
      </LocaleProvider>
    </StoreProvider>,
  );
}
