import { renderHook, waitFor } from '@testing-library/react-native';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { PropsWithChildren } from 'react';
import { pickProject, sandbox } from '../testing/openInsights';
import { useFetchValuationEstimate } from './useFetchValuationEstimate';
import type { ValuationRequest } from './ValuationRequest';

async function valueProject() {
  const { app, data, id } = await pickProject('Parkway Crest');
  const wrapper = ({ children }: PropsWithChildren) => (
    <StoreProvider value={app}>{children}</StoreProvider>
  );
  const request: ValuationRequest = { requestType: 'project', projectId: id, bathrooms: '0' };
  return { data, ...renderHook(() => useFetchValuationEstimate(request, 786), { wrapper }) };
}

test('the estimate is that of the area, and those of all areas are kept', async () => {
  const { data, result } = await valueProject();
  await waitFor(() => expect(result.current.data?.areaSqft).toBe(786));
  expect(data.valuationEstimateData).toMatchObject({
    projectValuationEstimates: { length: 6 },
    isLoadingProjectValuation: false,
  });
  expect(JSON.parse(sandbox.requests.at(-1)?.body || '{}')).not.toHaveProperty('bathrooms');
});

test('an estimate that comes late is not that of the next project', async () => {
  sandbox.faults.order({ request: 'valuation-estimate', hold: true });
  const { data, unmount } = await valueProject();
  expect(data.valuationEstimateData.isLoadingProjectValuation).toBe(true);
  unmount();
  await sandbox.faults.whenHeld();
  sandbox.faults.release();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(data.valuationEstimateData).toMatchObject({
    projectValuationEstimates: undefined,
    isLoadingProjectValuation: false,
  });
});

test('a failure is kept as one', async () => {
  sandbox.faults.order({ request: 'valuation-estimate', status: 500 });
  const { data, result } = await valueProject();
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(data.valuationEstimateData).toMatchObject({
    isLoadingProjectValuation: false,
    projectValuationError: expect.any(String),
  });
});
