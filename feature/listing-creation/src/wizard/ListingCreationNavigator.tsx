import { BuildProfile } from '@core/env';
import { useFeatureTexts, useTranslate } from '@core/i18n';
import { ResultLoader, ResultNavHeader } from '@core/result-ui';
import { orlentaTheme } from '@tessel/orlenta-theme';
import { createProvider, useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type ListingCreationParams,
  listingCreationIdAtom,
  openListingCreationAtom,
} from '../base/parameterAtoms';
import { listingAtom } from '../draft/listingAtoms';
import { retryLoadingAtom } from '../draft/resultAtoms';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { type HostShell, HostShellContext } from '../steps/publishing/outcome/HostShellContext';
import { extraErrorReason, initialLoadAtom } from './initialLoadAtom';
import { Wizard } from './Wizard';

interface Props {
  /** The host's route, with what the wizard is asked for. */
  route: { params?: ListingCreationParams };
  host?: HostShell;
}

const themeOfBrand = () =>
  createProvider(BuildProfile.select({ orlenta: { theme: { light: orlentaTheme } } }));

/** The wizard in which an agent creates or edits a listing. The shells mount it as one screen. */
export function ListingCreationNavigator({ route: { params = {} }, host }: Props) {
  const [TesselProvider] = useState(themeOfBrand);
  useFeatureTexts(ListingCreationTranslation);
  return (
    <TesselProvider>
      <HostShellContext value={host}>
        {/* A link may bring another listing to the open wizard. */}
        <Opening key={params.id} params={params} />
      </HostShellContext>
    </TesselProvider>
  );
}

function Opening({ params }: { params: ListingCreationParams }) {
  const open = useSetAtom(openListingCreationAtom);
  const retry = useSetAtom(retryLoadingAtom);
  const { color } = useTessel();
  const [isOpen, setOpen] = useState(false);

  // Before anything reads the listing that was open before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useLayoutEffect(() => {
    open(params);
    setOpen(true);
  }, []);

  if (!isOpen) return null;
  return (
    <View style={[styles.screen, { backgroundColor: color('surface') }]}>
      <SyncListingId />
      <ResultLoader
        atom={initialLoadAtom}
        onRetry={retry}
        extraErrorReason={extraErrorReason}
        HeaderComponent={LoadingHeader}
      >
        <Wizard firstScreen={params.screen} />
      </ResultLoader>
    </View>
  );
}

/** The way out while there is nothing to save. */
function LoadingHeader() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  return (
    <View style={{ paddingTop: useSafeAreaInsets().top }}>
      <ResultNavHeader title={t('create_new_listing')} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** Names the draft that was prepared. From then on the wizard works on no other. */
function SyncListingId() {
  const preparedId = useAtomValue(listingAtom)?.id;
  const [draftId, setDraftId] = useAtom(listingCreationIdAtom);
  useEffect(() => {
    if (preparedId && !draftId) setDraftId(preparedId);
  }, [preparedId, draftId, setDraftId]);
  return null;
}
